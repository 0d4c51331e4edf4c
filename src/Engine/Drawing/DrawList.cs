/*
 * Drawables register through Add as they are constructed, and Draw paints those outside clipping
 * panels from the lowest sort key to the highest. Adding, reordering or destroying only raises a
 * flag; the next Draw has Tidy drop the destroyed and then sort, so many changes cost one sort.
 */
namespace Quillmere.Engine;

/// <summary>All drawables in the order in which they are painted. Sorted anew only after something changed its order.</summary>
internal static class DrawList
{
    private static Drawable[] _items = new Drawable[1024];
    private static long[] _keys = new long[1024];
    private static int _count;
    private static uint _nextAge;
    private static bool _needsSorting;
    private static bool _someAreGone;

    internal static void Add(Drawable drawable)
    {
        if (_count == _items.Length)
        {
            Array.Resize(ref _items, _count * 2);
            Array.Resize(ref _keys, _count * 2);
        }
        drawable.Age = _nextAge++;
        _items[_count++] = drawable;
        _needsSorting = true;
    }

    internal static void NeedsSorting() => _needsSorting = true;

    internal static void SomeAreGone() => _someAreGone = true;

    internal static void Clear()
    {
        Array.Clear(_items);
        _count = 0;
        _nextAge = 0;
    }

    internal static void Draw(Painter painter)
    {
        Tidy();
        for (int i = 0; i < _count; i++)
        {
            var drawable = _items[i];
            if (drawable.ActiveInWorld && drawable.Shown && drawable.Panel == null)
                drawable.Draw(painter);
        }
    }

    private static void Tidy()
    {
        if (_someAreGone)
        {
            // Survivors slide down in place; kept never passes i, so no unread entry is
            // overwritten.
            int kept = 0;
            for (int i = 0; i < _count; i++)
                if (_items[i].Exists)
                    _items[kept++] = _items[i];
            // Otherwise the freed slots would keep destroyed drawables from being collected.
            Array.Clear(_items, kept, _count - kept);
            _count = kept;
            _someAreGone = false;
            _needsSorting = true;
        }
        if (!_needsSorting)
            return;
        for (int i = 0; i < _count; i++)
        {
            var drawable = _items[i];
            // Order outweighs the text bit, and that outweighs Age: a text of order 0 and age 5
            // gets 4294967301, a picture of order 1 at least 8589934592. Differing ages prevent
            // ties, which Array.Sort would leave in no fixed order.
            _keys[i] = ((long)drawable.Order << 33) | (drawable.IsText ? 1L << 32 : 0) | drawable.Age;
        }
        Array.Sort(_keys, _items, 0, _count);
        _needsSorting = false;
    }
}
