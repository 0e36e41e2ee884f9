/** What the profile editor holds until it is saved. */
type EditProfileState = { values?: { profileImage?: string } };

const initialState: EditProfileState = {};

export const editProfileReducer = (state = initialState): EditProfileState => state;
