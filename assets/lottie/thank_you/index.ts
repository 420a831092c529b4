// The pictures are drawn by scripts/pictures/authentication.ts.
import im_00 from './im_00.webp';
import im_01 from './im_01.webp';
import im_02 from './im_02.webp';
import im_03 from './im_03.webp';
import im_04 from './im_04.webp';
import im_05 from './im_05.webp';
import im_06 from './im_06.webp';
import im_07 from './im_07.webp';
import im_08 from './im_08.webp';
import im_09 from './im_09.webp';
import im_10 from './im_10.webp';
import im_11 from './im_11.webp';
import im_12 from './im_12.webp';
import im_13 from './im_13.webp';
import im_14 from './im_14.webp';
import im_15 from './im_15.webp';
import im_16 from './im_16.webp';
import im_17 from './im_17.webp';
import im_18 from './im_18.webp';
import im_19 from './im_19.webp';
import im_20 from './im_20.webp';
import im_21 from './im_21.webp';
import im_22 from './im_22.webp';
import im_23 from './im_23.webp';
import im_24 from './im_24.webp';
import im_25 from './im_25.webp';
import im_26 from './im_26.webp';
import im_27 from './im_27.webp';
import im_28 from './im_28.webp';
import im_29 from './im_29.webp';
import im_30 from './im_30.webp';
import im_31 from './im_31.webp';
import im_32 from './im_32.webp';
import im_33 from './im_33.webp';
import im_34 from './im_34.webp';
import im_35 from './im_35.webp';
import im_36 from './im_36.webp';
import im_37 from './im_37.webp';
import im_38 from './im_38.webp';
import im_39 from './im_39.webp';
import im_40 from './im_40.webp';
import im_41 from './im_41.webp';
import im_42 from './im_42.webp';
import im_43 from './im_43.webp';
import im_44 from './im_44.webp';
import im_45 from './im_45.webp';
import im_46 from './im_46.webp';
import im_47 from './im_47.webp';
import im_48 from './im_48.webp';
import im_49 from './im_49.webp';
import im_50 from './im_50.webp';
import im_51 from './im_51.webp';
import im_52 from './im_52.webp';
import im_53 from './im_53.webp';
import im_54 from './im_54.webp';
import im_55 from './im_55.webp';
import im_56 from './im_56.webp';
import im_57 from './im_57.webp';
import im_58 from './im_58.webp';
import im_59 from './im_59.webp';

export const images = {
  'im_00.webp': im_00,
  'im_01.webp': im_01,
  'im_02.webp': im_02,
  'im_03.webp': im_03,
  'im_04.webp': im_04,
  'im_05.webp': im_05,
  'im_06.webp': im_06,
  'im_07.webp': im_07,
  'im_08.webp': im_08,
  'im_09.webp': im_09,
  'im_10.webp': im_10,
  'im_11.webp': im_11,
  'im_12.webp': im_12,
  'im_13.webp': im_13,
  'im_14.webp': im_14,
  'im_15.webp': im_15,
  'im_16.webp': im_16,
  'im_17.webp': im_17,
  'im_18.webp': im_18,
  'im_19.webp': im_19,
  'im_20.webp': im_20,
  'im_21.webp': im_21,
  'im_22.webp': im_22,
  'im_23.webp': im_23,
  'im_24.webp': im_24,
  'im_25.webp': im_25,
  'im_26.webp': im_26,
  'im_27.webp': im_27,
  'im_28.webp': im_28,
  'im_29.webp': im_29,
  'im_30.webp': im_30,
  'im_31.webp': im_31,
  'im_32.webp': im_32,
  'im_33.webp': im_33,
  'im_34.webp': im_34,
  'im_35.webp': im_35,
  'im_36.webp': im_36,
  'im_37.webp': im_37,
  'im_38.webp': im_38,
  'im_39.webp': im_39,
  'im_40.webp': im_40,
  'im_41.webp': im_41,
  'im_42.webp': im_42,
  'im_43.webp': im_43,
  'im_44.webp': im_44,
  'im_45.webp': im_45,
  'im_46.webp': im_46,
  'im_47.webp': im_47,
  'im_48.webp': im_48,
  'im_49.webp': im_49,
  'im_50.webp': im_50,
  'im_51.webp': im_51,
  'im_52.webp': im_52,
  'im_53.webp': im_53,
  'im_54.webp': im_54,
  'im_55.webp': im_55,
  'im_56.webp': im_56,
  'im_57.webp': im_57,
  'im_58.webp': im_58,
  'im_59.webp': im_59,
};
