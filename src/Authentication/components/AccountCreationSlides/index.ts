/*
 * Lists the account creation slides in the order of their numbers.
 */
import { Slide1 } from './Slide1';
import { Slide2 } from './Slide2';
import { Slide3 } from './Slide3';

export const AccountCreationSlides = [Slide1, Slide2, Slide3];
