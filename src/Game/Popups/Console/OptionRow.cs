/*
 * Turns the public members of an object into rows by reflection: Of yields one for each property
 * that can be read and written, then a button for each method without parameters. A toggle or a
 * text field writes its value back at each change, and text passes through Parse first.
 */
using System.ComponentModel;
using System.Globalization;
using System.Reflection;

namespace Fair.Game.Popups;

/// <summary>One value to edit, or one button.</summary>
public sealed class OptionRow : Row
{
    public OptionRow(object container, PropertyInfo property) : base(gap: Space.M)
    {
        Add(new Label(property.Name, Lettering.Sentence, eTextAlign.Left) { IsPlain = true }.Sized(420, 60));
        if (property.PropertyType == typeof(bool))
            Add(new FairToggle((bool)property.GetValue(container)!) { OnChange = isOn => property.SetValue(container, isOn) });
        else
        {
            var field = new FairField { Name = property.Name, Text = Read() }.Sized(420, 84);
            field.OnChange = text =>
            {
                // For a float, "1.5" is set, while "abc" gives null and a warning, and the
                // property keeps its value.
                if (Parse(text, property.PropertyType) is { } value) property.SetValue(container, value);
            };
            // Reads the value back, so text that was refused gives way to what really holds.
            field.OnEnter = _ => field.Text = Read();
            Add(field);
        }

        string Read() => Convert.ToString(property.GetValue(container), CultureInfo.InvariantCulture) ?? "";
    }

    public OptionRow(object container, MethodInfo operation) =>
        Add(new FairButton(eButtonKind.Sky, operation.Name) { OnClick = () => Log.Guard(() => operation.Invoke(container, []), operation.Name) }.Sized(860, 100));

    public static IEnumerable<OptionRow> Of(object inContainer)
    {
        // Inherited members stay out, or each container would also offer ToString and GetHashCode
        // as buttons.
        const BindingFlags OWN = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;
        var type = inContainer.GetType();
        foreach (var property in type.GetProperties(OWN).Where(static one => one is { CanRead: true, CanWrite: true })) yield return new OptionRow(inContainer, property);
        // Getters are methods without parameters too; IsSpecialName keeps them from becoming
        // buttons.
        foreach (var operation in type.GetMethods(OWN).Where(static one => !one.IsSpecialName && one.GetParameters().Length == 0)) yield return new OptionRow(inContainer, operation);
    }

    private static object? Parse(string inText, Type inType)
    {
        try
        {
            return TypeDescriptor.GetConverter(inType).ConvertFromInvariantString(inText);
        }
        catch (Exception fault) when (fault is ArgumentException or FormatException or NotSupportedException)
        {
            Log.Warning($"\"{inText}\" is no {inType.Name}.");
            return null;
        }
    }
}
