namespace Fair.Gallery;

/// <summary>One page of the gallery. Every class that derives from it is shown and tested; nobody needs to list it.</summary>
public abstract class GalleryPage : Node
{
    protected GalleryPage() => Name = GetType().Name;

    /// <summary>The moment, in seconds, at which its picture is taken.</summary>
    public virtual float PictureAt => 1;

    /// <summary>The same for pages that show several things in turn.</summary>
    public virtual IReadOnlyList<float> PicturesAt => [PictureAt];

    public static IReadOnlyList<GalleryPage> MakeAll() => [.. Types.Select(Make)];

    public static IReadOnlyList<Type> Types { get; } =
        [.. typeof(GalleryPage).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(GalleryPage)) && !type.IsAbstract).OrderBy(static type => type.Name)];

    public static GalleryPage Make(Type inType) => (GalleryPage)Activator.CreateInstance(inType)!;
}
