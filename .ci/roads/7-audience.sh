# The build for streamers beside a real chat server: the channel is typed in, three viewers vote, the winner takes effect.
logged() { grep -qE "$1" "$saves/Player.log"; }
all_join() { viewer_joins ma '#duvo' && viewer_joins oswin '#duvo' && viewer_joins pell '#duvo'; }

check "a chat server listens" eval 'install_chat_server && open_chat'
start_set streaming 15
check "the streamer's game begins in the orchards" comes_to_show orchards 0.1
press Escape
comes_to_show orchards-menu 0.05
press Up Up Return
comes_to_show orchards-settings 0.03
press Down Down Down Down Down Down Down Down Return
comes_to_show channel-form-empty-english-wide 0.02
xdotool type '#Du vo'
check "the settings ask for the channel" comes_to_show channel-form-english-wide 0.009
press Return
check "the game reaches the chat" within $patience logged 'connection Successful'
check "viewers find it in the channel" all_join
# From the row to the tabs, and from there to the menu.
press Escape Escape
comes_to_show orchards-menu 0.05
press Escape
# It comes at once, and is over in half a minute: no time to look at the orchards first.
# Whatever is written before the poll opens is lost, and of each viewer only the first vote counts.
check "back in the orchards, a poll opens" within $patience has_words poll-english-wide '#9C82E7'
viewer_says 0 '#duvo' '#B'
viewer_says 1 '#DUVO' '#A of course'
viewer_says 2 'onlooker16000' 'PRIVMSG #duvo :#A'
viewer_says 2 '#duvo' '#B'
viewer_says 0 '#duvo' '#A'
check "what two of three want is done" within $patience logged '^Poll: .+ 1, (.+) 2\. Applied \1\.'
check "the log holds neither errors nor warnings" log_is_clean
close_chat
