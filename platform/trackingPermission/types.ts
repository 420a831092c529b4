/** The question whether the app may track the user across apps; only iOS asks it. */
export type RequestTrackingPermission = () => Promise<boolean>;
