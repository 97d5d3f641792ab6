/** The tag of the language that the device is set to, such as "de-CH". */
export const getDeviceLocale = (): string => navigator.language;
