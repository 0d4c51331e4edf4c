# A start that can't go on says why, and ends with an error.
# In one line: other libraries may have their say, but a player sees no list of methods.
says() { grep -q "^Quillmere can't go on: .*$1" "$pictures/output.txt" && ! grep -q '^ *at ' "$pictures/output.txt"; }

is_not_empty() { photograph message && [ "$(identify -format '%k' "$pictures/message.png")" -gt 3 ]; }

fits_narrow_screen() { [ "$(convert "$pictures/message.png" -trim -format '%w' info:)" -le 400 ]; }

# Keys go to what is under the mouse. Some systems draw the message themselves, and lower.
is_read() { xdotool mousemove 720 300 key Return mousemove 720 450 key Return; sleep 0.2; has_ended; }

DISPLAY='' start_game
check "without a display the program ends with an error" ends_with 1
check "and says so in one line" says 'no display'

open_screen
start_game /dev/null/saves
check "a folder that can't be written is named at once, with what to do" within $patience says '/dev/null/saves.*--data'
window=root
check "and in a message to the player" within $patience is_not_empty
check "which also fits a narrow screen" fits_narrow_screen
within $patience is_read
check "and once it is read, the program ends with an error" ends_with 1

open_window
first=$game_pid
start_game "$saves"
check "a second window on the same saves says that the game is running already" within $patience grep -q '^The game is running already\.$' "$pictures/output.txt"
kill "$game_pid"
game_pid=$first
check "and leaves the first one alone" is_running
