# Plays the real program on a screen that nobody sees: starts it, presses keys, and compares what the window shows with
# what the tests have painted without one.

# A Wayland desktop would show the game, and its messages, to whoever sits there.
unset WAYLAND_DISPLAY XDG_RUNTIME_DIR
export SDL_VIDEO_DRIVER=x11

game=src/Desktop/bin/Release/net10.0/Quillmere.dll
painted=out/screenshots
pictures=${PICTURES:-$(mktemp -d)}
# A list of saves looks so different while the selected one pulses. Waiting for the very moment of the picture takes luck.
pulse=0.045
# Seconds. Nobody waits that long but for a machine that has much else to do.
patience=60
screen_pid='' game_pid='' window='' difference=''

install_screen() {
    local missing=()
    command -v Xvfb >/dev/null || missing+=(xvfb)
    command -v xdotool >/dev/null || missing+=(xdotool)
    command -v import >/dev/null && command -v compare >/dev/null || missing+=(imagemagick)
    ldconfig -p | grep -q 'libGL\.so\.1' && compgen -G '/usr/lib/*/dri/*_dri.so' >/dev/null || missing+=(libgl1 libgl1-mesa-dri)
    find /usr/share/fonts \( -iname '*cjk*' -o -iname 'ipa*' \) 2>/dev/null | grep -q . || missing+=(fonts-ipafont-gothic)
    [ ${#missing[@]} -eq 0 ] || install_packages "${missing[@]}"
}

install_packages() {
    export DEBIAN_FRONTEND=noninteractive
    for _ in 1 2 3; do
        apt-get update -qq && apt-get install -y -qq --no-install-recommends -o DPkg::Lock::Timeout=120 "$@" && return
        sleep 5
    done >/dev/null
    return 1
}

# Three times as large as the game's own picture fits in, as the tests paint it.
open_screen() {
    [ -z "$screen_pid" ] || return 0
    # Without a wish it looks for a free number, and tells it once it is ready. It would begin anew whenever the last program leaves,
    # and turn away the game if that comes while xdotool is going.
    rm -f "$pictures/display"
    Xvfb ${DISPLAY_NUMBER:-} -displayfd 3 -noreset -screen 0 1440x900x24 3>"$pictures/display" 2>/dev/null &
    screen_pid=$!
    within $patience test -s "$pictures/display" && export DISPLAY=:$(cat "$pictures/display")
}

# start_game [FOLDER]: without one as if for the first time.
start_game() {
    saves=${1:-$(mktemp -d)}
    # Nobody listens here, and a missing sound card is no news.
    SDL_AUDIO_DRIVER=dummy dotnet "$game" --data "$saves" >"$pictures/output.txt" 2>&1 &
    game_pid=$!
}

# build_set NAME PROPERTY: another set of switches, in a folder of its own, so that the usual build stays as it is.
build_set() {
    dotnet build -c Release src/Desktop -p:"$2"=true -p:PublishReadyToRun=false --artifacts-path "out/sets/$1/work" -o "out/sets/$1/game" -v quiet
}

# start_set NAME MAP: that build, with a new game on that map.
start_set() {
    local game=out/sets/$1/game/Quillmere.dll
    echo '{"Data":[{"SkipTitleScreen":true,"StartMapId":'"$2"',"StartMapTileX":14,"StartMapTileY":12,"PlayerPresetsId":4}]}' \
        >"out/sets/$1/game/assets/Data/gameConfiguration.json"
    open_screen && start_game && within $patience find_window
}

open_window() {
    open_screen && start_game && within $patience find_window
}

find_window() { window=$(xdotool search --onlyvisible --name '^Quillmere$' 2>/dev/null | head -n 1); [ -n "$window" ]; }

close_window() {
    [ -z "$game_pid" ] || kill "$game_pid" 2>/dev/null
    [ -z "$screen_pid" ] || kill "$screen_pid" 2>/dev/null
    wait $game_pid $screen_pid 2>/dev/null
    game_pid='' screen_pid='' window=''
}

# within SECONDS COMMAND…: tries until it succeeds.
within() {
    local end=$((SECONDS + $1))
    shift
    until "$@"; do
        [ $SECONDS -lt $end ] || return 1
        sleep 0.05
    done
}

# At the pace of a quick finger. What leads elsewhere comes last: until the new place shows, the game takes no keys.
press() {
    for key in "$@"; do
        xdotool key "$key"; sleep 0.15
    done
}

photograph() { [ -n "$window" ] && import -silent -window "$window" "$pictures/$1.png" 2>/dev/null; }

# shows NAME [DIFFERENCE]: the window looks as the tests painted that picture. For places where something moves, allow more.
shows() {
    photograph "$1" || return
    difference=$(compare -metric RMSE "$pictures/$1.png" "$painted/$1.png" null: 2>&1 | sed -nE 's/.*\((.*)\)/\1/p')
    awk -v found="${difference:-1}" -v allowed="${2:-0.005}" 'BEGIN { exit found > allowed }'
}

# The same, and no fade is under way.
rests_on() { shows "$@" && sleep 0.5 && shows "$@"; }

comes_to_show() { is_running && within $patience rests_on "$@" || complain "$1"; }

# leads_to KEY NAME [DIFFERENCE]: pressed as often as it takes, but not again before the game could answer, nor once it is there.
# Not for a key that would lead back out: that one is pressed once.
leads_to() { is_running && within $patience answers "$@" || complain "$2"; }
answers() { shows "${@:2}" || press "$1"; within 3 rests_on "${@:2}"; }

complain() { echo "        The window differs by $difference: $pictures/$1.png, not $painted/$1.png"; return 1; }

# has_words PICTURE COLOUR: as many letters of that colour as in the painted picture, or nearly. For words before something that moves.
has_words() {
    photograph "$1" && [ $((2 * $(count_dots "$pictures/$1.png" "$2"))) -gt "$(count_dots "$painted/$1.png" "$2")" ]
}
count_dots() { convert "$1" -depth 8 -format %c histogram:info:- | awk -v colour="$2" '$0 ~ colour { dots = $1 } END { print dots + 0 }'; }

# The title takes its time. Escape makes it hurry, and does nothing else there.
opens_title_menu() { press Escape; has_words title '#F0C88C'; }
skip_to_title() { within $patience opens_title_menu; }

is_running() { kill -0 "$game_pid" 2>/dev/null; }
has_ended() { ! is_running; }

# ends_with CODE
ends_with() { within $patience has_ended && { wait "$game_pid"; [ $? -eq "$1" ]; }; }

log_is_clean() {
    local log=$saves/Player.log
    [ -s "$log" ] && ! grep -hE 'ERROR|WARNING|Exception' "$log" && ! grep Exception "$pictures/output.txt"
}
