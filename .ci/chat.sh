# A real chat server on this machine, and viewers who write in it.

chat_pid='' relay_pid='' viewers=()

install_chat_server() {
    PATH=$PATH:/usr/sbin command -v ngircd >/dev/null && return
    install_packages ngircd || return
    # The package starts one of its own, which would listen to all the world.
    invoke-rc.d ngircd stop >/dev/null 2>&1 || true
}

listens_on() { (: <>"/dev/tcp/127.0.0.1/$1") 2>/dev/null; }

# Tells the game where it is, too.
open_chat() {
    local folder
    folder=$(mktemp -d) && chmod 755 "$folder"
    chat_port=$((20000 + RANDOM % 10000))
    while listens_on $chat_port; do chat_port=$((chat_port + 1)); done
    cat >"$folder/ngircd.conf" <<CONF
[Global]
Name = chat.test
Info = Chat
MotdPhrase = Hello
Listen = 127.0.0.1
Ports = $chat_port
[Limits]
MaxNickLength = 20
MaxConnectionsIP = 0
[Options]
PAM = no
Ident = no
DNS = no
IncludeDir =
CONF
    PATH=$PATH:/usr/sbin ngircd -n -f "$folder/ngircd.conf" >"$folder/server.log" 2>&1 &
    chat_pid=$!
    within $patience listens_on $chat_port || return
    perl .ci/relay.pl $chat_port >"$folder/port" &
    relay_pid=$!
    within $patience test -s "$folder/port" && export QUILLMERE_CHAT_SERVER=127.0.0.1 QUILLMERE_CHAT_PORT=$(cat "$folder/port")
}

close_chat() {
    for viewer in "${viewers[@]}"; do exec {viewer}>&-; done
    for pid in $chat_pid $relay_pid; do kill "$pid" && wait "$pid"; done 2>/dev/null
    chat_pid='' relay_pid='' viewers=()
}

# game_is_in CHANNEL VIEWER: as that viewer sees it.
game_is_in() {
    local line
    printf 'NAMES %s\r\n' "$1" >&"$2"
    while read -r -t 2 -u "$2" line; do [[ $line == *' 353 '*onlooker* ]] && return; done
    return 1
}

# viewer_joins NAME CHANNEL: and waits until the game is there too.
viewer_joins() {
    local viewer
    exec {viewer}<>"/dev/tcp/127.0.0.1/$chat_port" || return
    viewers+=("$viewer")
    printf 'NICK %s\r\nUSER %s 0 * :Viewer\r\nJOIN %s\r\n' "$1" "$1" "$2" >&"$viewer"
    within $patience game_is_in "$2" "$viewer"
}

# viewer_says NUMBER TO TEXT
viewer_says() { printf 'PRIVMSG %s :%s\r\n' "$2" "$3" >&"${viewers[$1]}"; }
