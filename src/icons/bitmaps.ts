import type { ImageSourcePropType } from "react-native";

/** Shown for a door bell to which nobody has given a photo. */
export const defaultDoorBellPhoto: ImageSourcePropType = require("../../assets/door-bell.png");

/** Shown while a door phone has no call, and for recorded videos, because the cloud keeps no preview of them. */
export const defaultDoorPhonePicture: ImageSourcePropType = require("../../assets/door-phone.png");

/** Every hue, counter-clockwise from red at the right. */
export const hsvColorWheel: ImageSourcePropType = require("../../assets/hsv-color-wheel.png");
