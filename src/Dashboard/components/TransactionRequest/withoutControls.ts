/** Removes invisible characters: with them whoever wrote a request could turn a line around, or hide its end. */
export const withoutControls = (text: string) =>
  text.replace(
    /[\u0000-\u001f\u007f-\u009f\u00ad\u061c\u115f\u1160\u180e\u200b-\u200f\u2028-\u202e\u2060-\u206f\u2800\u3164\ufeff\uffa0]/g,
    '',
  );
