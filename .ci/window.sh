# Plays the real program on a screen that nobody sees: starts it, presses keys, looks at the picture and the log.

game=src/Desktop/bin/Release/net10.0/Quillmere.dll
pictures=${PICTURES:-$(mktemp -d)}
saves=$(mktemp -d)
screen_pid='' game_pid=''

install_screen() {
    local missing=()
    command -v Xvfb >/dev/null || missing+=(xvfb)
    command -v xdotool >/dev/null || missing+=(xdotool)
    command -v import >/dev/null && import -version >/dev/null 2>&1 || missing+=(imagemagick)
    [ -e /usr/lib/x86_64-linux-gnu/dri/swrast_dri.so ] || missing+=(libgl1-mesa-dri libgl1 libegl1)
    [ ${#missing[@]} -eq 0 ] && return
    apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq "${missing[@]}" >/dev/null
}

open_window() {
    export DISPLAY=${DISPLAY_NUMBER:-:87}
    Xvfb "$DISPLAY" -screen 0 1920x1080x24 >/dev/null 2>&1 &
    screen_pid=$!
    for _ in {1..50}; do xdotool getdisplaygeometry >/dev/null 2>&1 && break; sleep 0.2; done
    # Nobody listens here, and a missing sound card is no news.
    SDL_AUDIO_DRIVER=dummy dotnet "$game" --data "$saves" >"$pictures/output.txt" 2>&1 &
    game_pid=$!
    timeout 60 xdotool search --sync --onlyvisible --name '^Quillmere$' >/dev/null
}

close_window() {
    [ -z "$game_pid" ] || kill "$game_pid" 2>/dev/null
    [ -z "$screen_pid" ] || kill "$screen_pid" 2>/dev/null
    wait 2>/dev/null
    game_pid='' screen_pid=''
}

# A key is held for a moment, as a finger would.
press() {
    for key in "$@"; do
        xdotool keydown "$key"; sleep 0.08; xdotool keyup "$key"; sleep 0.25
    done
}

photograph() { import -window root "$pictures/$1.png"; }

# An empty or frozen window has hardly any colours.
shows_a_picture() {
    photograph "$1" && [ "$(identify -format '%k' "$pictures/$1.png")" -ge "${2:-8}" ]
}

pictures_differ() { ! cmp -s <(convert "$pictures/$1.png" rgb:-) <(convert "$pictures/$2.png" rgb:-); }

has_ended() {
    for _ in {1..50}; do kill -0 "$game_pid" 2>/dev/null || return 0; sleep 0.1; done
    return 1
}

log_is_clean() {
    local log=$saves/Player.log
    [ -s "$log" ] && ! grep -hE 'ERROR|Exception' "$log" "$pictures/output.txt"
}
