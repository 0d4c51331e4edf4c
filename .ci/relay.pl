# relay.pl PORT: stands between the game and the chat server on that port, and prints the port that it listens on itself.
# An ordinary IRC server wants a USER line, which the chats of streaming sites don't; the relay adds it.
use strict;
use warnings;
use IO::Select;
use IO::Socket::INET;

my $door = IO::Socket::INET->new(LocalAddr => '127.0.0.1', Listen => 1) or die "No port to listen on: $!";
$| = 1;
print $door->sockport, "\n";

my $game = $door->accept;
my $server = IO::Socket::INET->new("127.0.0.1:$ARGV[0]") or die "No chat server: $!";
print $server "USER onlooker 0 * :Onlooker\r\n";

my $both = IO::Select->new($game, $server);
while (1) {
    for my $from ($both->can_read) {
        sysread $from, my $bytes, 65536 or exit;
        print { $from == $game ? $server : $game } $bytes;
    }
}
