using System.Collections.Concurrent;
using System.Reflection;

namespace Fair.Protocol;

/// <summary>What is known of a type that travels: its members, and how to make one. Found at the first use, then kept.</summary>
public sealed class TypeInfo
{
    private static readonly ConcurrentDictionary<Type, TypeInfo> typeInfos = [];
    private static readonly ConcurrentDictionary<string, TypeInfo> types = [];

    private readonly Lazy<RecordShape> shape; // Not before it is asked for, since lists and maps have a type, too
    private readonly ConstructorInvoker? make, makeWithCapacity;

    private TypeInfo(Type type)
    {
        this.type = type;
        shape = new(() => new RecordShape(this));
        make = Maker();
        var generic = type.IsGenericType ? type.GetGenericTypeDefinition() : null;
        if (generic == typeof(List<>) || generic == typeof(Dictionary<,>)) makeWithCapacity = Maker(typeof(int));
    }

    public Type type { get; }

    /// <summary>Its members in the order in which they travel.</summary>
    public IReadOnlyList<PropInfo> props => Shape.Members;

    public IReadOnlyDictionary<string, PropInfo> propMap => Shape.ByName;

    internal RecordShape Shape => shape.Value;

    public PropInfo? this[string name] => propMap.GetValueOrDefault(name);

    public static TypeInfo Of(Type type) => typeInfos.GetOrAdd(type, static type => new(type));

    public static TypeInfo Of<T>() => Of(typeof(T));

    /// <summary>A registered type by its full name. No other is ever found, so that no message can ask for just anything.</summary>
    public static TypeInfo? Of(string typeName) => types.GetValueOrDefault(typeName);

    /// <summary>Lets messages ask for this type by its full name.</summary>
    public static void Register<T>() where T : class, new() => types[typeof(T).FullName!] = Of<T>();

    /// <summary>A new one; none if the type cannot be made without being told more.</summary>
    public object? New() => make?.Invoke();

    /// <summary>A new list or map with room for this many; none of any other type.</summary>
    public object? New1(int capacity) => makeWithCapacity?.Invoke(capacity);

    private ConstructorInvoker? Maker(params Type[] parameters) =>
        !type.IsAbstract && type.GetConstructor(parameters) is { } constructor ? ConstructorInvoker.Create(constructor) : null;
}
