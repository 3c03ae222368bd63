interface SharedPicture {
  /** With its suffix, ".png". */
  fileName: string;
  base64: string;
  title: string;
  message: string;
}

export interface Share {
  /** Opens the system's choice of where to send the picture. What the user makes of it stays unknown; never rejects. */
  picture(picture: SharedPicture): Promise<void>;
}
