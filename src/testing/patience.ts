import { configure } from '@testing-library/react';

// What `waitFor` and `findBy…` wait for: on a busy machine a second, as they have it, is soon over.
configure({ asyncUtilTimeout: 10_000 });
