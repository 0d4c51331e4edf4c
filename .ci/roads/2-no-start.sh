# A start that can't go on says why, and ends with an error.
says() { grep -q "$1" "$pictures/output.txt" && [ "$(wc -l <"$pictures/output.txt")" -eq 1 ]; }

is_not_empty() { photograph message && [ "$(identify -format '%k' "$pictures/message.png")" -gt 3 ]; }

DISPLAY='' start_game
check "without a display the program ends with an error" ends_with 1
check "and says so in one line" says 'no display'

open_screen
start_game /dev/null/saves
check "a folder that can't be written is named at once" within 20 says /dev/null/saves
window=root
check "and in a message to the player" within 20 is_not_empty
# Keys go to what is under the mouse.
xdotool mousemove 720 300 key Return
check "and once it is read, the program ends with an error" ends_with 1
