namespace Quillmere;

/// <summary>Hears of every exception that ended a frame early, instead of the log.</summary>
public interface IErrorHandler
{
    void HandleError(Exception ex);
}
