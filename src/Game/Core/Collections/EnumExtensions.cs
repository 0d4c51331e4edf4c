using System.ComponentModel;
using System.Reflection;

namespace Quillmere;

public static class EnumExtensions
{
    /// <summary>The text that players read: what <see cref="DescriptionAttribute"/> says on the member, otherwise its own name.</summary>
    public static string GetDescription<T>(this T enumerationValue) where T : struct, Enum =>
        Descriptions<T>.Texts.TryGetValue(enumerationValue, out string? text) ? text : enumerationValue.ToString();

    private static class Descriptions<T> where T : struct, Enum
    {
        internal static readonly Dictionary<T, string> Texts = Read();

        private static Dictionary<T, string> Read()
        {
            var texts = new Dictionary<T, string>();
            foreach (var member in typeof(T).GetFields(BindingFlags.Public | BindingFlags.Static))
                texts.TryAdd((T)member.GetValue(null)!, member.GetCustomAttribute<DescriptionAttribute>()?.Description ?? member.Name);
            return texts;
        }
    }

    /// <summary>A file may hold any number in the place of a name.</summary>
    public static T OrIfUnknown<T>(this T value, T otherwise) where T : struct, Enum => Enum.IsDefined(value) ? value : otherwise;
}
