# Goes on with a saved game: into a room, a step, the menu, another save, the title, and in again.
open_screen
saves=$(mktemp -d)
cp out/saves/* "$saves"
start_game "$saves"
within $patience find_window
check "whoever has saved begins at the title" skip_to_title
press Return
check "Continue shows the save" comes_to_show load-menu $pulse
press Return
check "and leads into the room where it was made" comes_to_show post-house 0.01
press Right
check "a step is a step" comes_to_show post-house-later 0.01
press Escape
check "the menu shows the party" comes_to_show party-menu 0.02
press Up Up Up Return
check "there is room for more saves" comes_to_show save-menu $pulse
press Down Return
check "saving leads back to the menu" comes_to_show party-menu 0.02
press Down Down Return Up Return
check "Quit leads to the title" skip_to_title
press Return
check "Continue has both saves now" comes_to_show load-menu-later $pulse
press Return
check "the game goes on after the step" comes_to_show post-house-later 0.01
check "the log holds neither errors nor warnings" log_is_clean
