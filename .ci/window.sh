# Plays the real program on a screen that nobody sees: starts it, presses keys, and compares what the window shows with
# what the tests have painted without one.

game=src/Desktop/bin/Release/net10.0/Quillmere.dll
painted=out/screenshots
pictures=${PICTURES:-$(mktemp -d)}
# A list of saves looks so different while the selected one pulses. Waiting for the very moment of the picture takes luck.
pulse=0.045
screen_pid='' game_pid='' window=''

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
        apt-get update -qq && apt-get install -y -qq --no-install-recommends "$@" && return
        sleep 5
    done >/dev/null
    return 1
}

# Three times as large as the game's own picture fits in, as the tests paint it.
open_screen() {
    [ -z "$screen_pid" ] || return 0
    # Without a wish it looks for a free number, and tells it once it is ready.
    rm -f "$pictures/display"
    Xvfb ${DISPLAY_NUMBER:-} -displayfd 3 -screen 0 1440x900x24 3>"$pictures/display" 2>/dev/null &
    screen_pid=$!
    within 20 test -s "$pictures/display" && export DISPLAY=:$(cat "$pictures/display")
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
    open_screen && start_game && within 60 find_window
}

open_window() {
    open_screen && start_game && within 60 find_window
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

# At the pace of a quick finger.
press() {
    for key in "$@"; do
        xdotool key "$key"; sleep 0.15
    done
}

photograph() { import -silent -window "$window" "$pictures/$1.png" 2>/dev/null; }

# shows NAME [DIFFERENCE]: the window looks as the tests painted that picture. For places where something moves, allow more.
shows() {
    photograph "$1" || return
    difference=$(compare -metric RMSE "$pictures/$1.png" "$painted/$1.png" null: 2>&1 | sed -nE 's/.*\((.*)\)/\1/p')
    awk -v found="${difference:-1}" -v allowed="${2:-0.005}" 'BEGIN { exit found > allowed }'
}

comes_to_show() {
    within 20 shows "$@" || { echo "        The window differs by $difference: $pictures/$1.png, not $painted/$1.png"; return 1; }
}

# The logos have few colours and the title's first moments one. Escape makes it hurry, and does nothing else there.
skip_to_title() { press Escape; photograph title && [ "$(identify -format %k "$pictures/title.png")" -gt 80 ]; }

has_ended() { within 10 eval '! kill -0 "$game_pid" 2>/dev/null'; }

# ends_with CODE
ends_with() { has_ended && { wait "$game_pid"; [ $? -eq "$1" ]; }; }

log_is_clean() {
    local log=$saves/Player.log
    [ -s "$log" ] && ! grep -hE 'ERROR|WARNING|Exception' "$log" "$pictures/output.txt"
}
