/*
 * Chooses which slides a user sees and in what order. The lists are built once at module level, so
 * the hook returns the same array on each render until a flag or the argument changes.
 */
import { useModernOnboardingSlides, useRazudavOnboardingSlides } from '../../flags';
import type { Slide } from './Slide';
import { ModernSlide1, RazudavSlide1, Slide1 } from './Slide1';
import { Slide2 } from './Slide2';
import { ModernSlide3, RazudavSlide3, Slide3 } from './Slide3';
import { ModernSlide4, RazudavSlide4, Slide4 } from './Slide4';
import { ModernSlide5, RazudavSlide5, Slide5 } from './Slide5';
import { RazudavSlide6 } from './Slide6';

const OnboardingSlides = [Slide1, Slide2, Slide3, Slide4, Slide5];
/**
 * The NoTge lists are the full ones without Slide2, so a slide added to one list has to be added
 * to its twin by hand.
 */
const OnboardingSlidesNoTge = [Slide1, Slide3, Slide4, Slide5];
const ModernOnboardingSlides = [ModernSlide1, Slide2, ModernSlide3, ModernSlide4, ModernSlide5];
const ModernOnboardingSlidesNoTge = [ModernSlide1, ModernSlide3, ModernSlide4, ModernSlide5];
const RazudavOnboardingSlides = [RazudavSlide1, RazudavSlide3, RazudavSlide4, RazudavSlide5, RazudavSlide6];

/** The edition that the server asks for. `hasTgeTokens`: the user was given tokens when the token was launched. */
export function useOnboardingSlides(hasTgeTokens: boolean): readonly Slide[] {
  // Both flag hooks run before the first return, which keeps the order of hooks the same on every
  // render. When both flags are on, the razudav edition wins, and there hasTgeTokens makes no
  // difference.
  const isModern = useModernOnboardingSlides();
  if (useRazudavOnboardingSlides()) return RazudavOnboardingSlides;
  if (isModern) return hasTgeTokens ? ModernOnboardingSlides : ModernOnboardingSlidesNoTge;
  return hasTgeTokens ? OnboardingSlides : OnboardingSlidesNoTge;
}
