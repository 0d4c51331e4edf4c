namespace Quillmere;

/// <summary>The records of one data file, read when the first of them is asked for, from whichever thread asks.</summary>
internal sealed class DataTable<TContainer, T> : IDataTable where TContainer : DataContainer<TContainer, T>, new()
{
    private readonly Lock _reading = new();
    private volatile T[]? _records;

    internal T[] Records => _records ?? Read();

    public void Fill() => Read();

    public void Forget() => _records = null;

    // A damaged file stays unread, so that it is named every time it is needed.
    private T[] Read()
    {
        lock (_reading)
            return _records ??= new TContainer().LoadFromDisk().Data;
    }
}

internal interface IDataTable
{
    void Fill();

    void Forget();
}
