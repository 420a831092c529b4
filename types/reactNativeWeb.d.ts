declare module 'react-native-web/dist/exports/Text/TextAncestorContext' {
  const IsInText: import('react').Context<boolean>;
  export default IsInText;
}
