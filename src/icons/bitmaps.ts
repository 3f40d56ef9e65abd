import type { ImageSourcePropType } from "react-native";

/** A door bell to which nobody has given a photo. */
export const defaultDoorBellPhoto: ImageSourcePropType = require("../../assets/door-bell.png");

/** Stands for a door phone's view while no call shows it. */
export const defaultDoorPhonePicture: ImageSourcePropType = require("../../assets/door-phone.png");

/** Stands for a video: the cloud keeps no picture of it. */
export const videoCapturePicture: ImageSourcePropType = require("../../assets/video-capture.png");

/** Every hue, counter-clockwise from red at the right. */
export const hsvColorWheel: ImageSourcePropType = require("../../assets/hsv-color-wheel.png");
