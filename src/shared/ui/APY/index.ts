export { APYDoubleLineView } from './APYDoubleLineView';
export { APYSingleLineView } from './APYSingleLineView';
