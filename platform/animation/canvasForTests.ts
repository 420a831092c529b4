// The drawing library asks for a canvas when it loads, and then draws without one. The tests' browser has none.
HTMLCanvasElement.prototype.getContext = (() => ({ fillRect: () => undefined })) as never;
