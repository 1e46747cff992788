/*
 * Turns the text of an SVG file into an SvgDrawing. Read parses the XML and sets gradients and
 * clip paths aside; then ReadPart walks the tree. An element with an id, or with one somewhere
 * inside, becomes a DrawingPart, and the others become items in the layers of the part around
 * them. ReadItem builds these items with Outline, Paint and Clip, in the style that Inherit hands
 * down. Parts and layers gather in fields and go into the drawing as the same lists, so each text
 * needs a new reader.
 */
using System.Numerics;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Reads the part of SVG that the game's art keeps to. Anything else is refused with its place, so that a picture
/// never looks different here than it did in the artist's editor.
/// </summary>
internal sealed partial class SvgReader(string inFile)
{
    /// <summary>
    /// The blanks at both ends matter: Inherit looks for the name with a blank on either side, so
    /// that " x " is not found in " cx cy ".
    /// </summary>
    private const string COMMON = " id transform fill stroke stroke-width stroke-linejoin stroke-linecap stroke-opacity stroke-dasharray fill-rule opacity ";

    /// <summary>
    /// The keys are also the elements that can be drawn; Inherit refuses one that is missing here.
    /// </summary>
    private static readonly Dictionary<string, string> ownAttributes = new()
    {
        ["svg"] = " viewBox width height ",
        ["g"] = " clip-path ",
        ["path"] = " d ",
        ["circle"] = " cx cy r ",
        ["ellipse"] = " cx cy rx ry ",
        ["rect"] = " x y width height rx ",
    };

    private readonly List<DrawingPart> parts = [];
    private readonly List<PartLayer> layers = [];
    private readonly Dictionary<string, XElement> definitions = [];

    public SvgDrawing Read(string inText)
    {
        XElement root;
        try
        {
            root = XDocument.Parse(inText, LoadOptions.SetLineInfo).Root!;
        }
        catch (XmlException fault)
        {
            throw new InvalidDataException($"{inFile}: {fault.Message}");
        }
        if (root.Name.LocalName != "svg") throw Refuse(root, $"<{root.Name.LocalName}> stands where <svg> should");
        // Must come before ReadPart: a definition may stand after its first use, and its id would
        // make HoldsParts take a plain group around it for a part.
        TakeOutDefinitions(root);

        float[] box = Numbers(root, "viewBox");
        if (box.Length != 4 || box[2] <= 0 || box[3] <= 0) throw Refuse(root, "it needs a viewBox of four numbers");
        var whole = new DrawingPart("", 0, null, Matrix3x2.Identity);
        parts.Add(whole);
        ReadPart(root, whole, Inherit(root, new SvgStyle()));
        return new SvgDrawing(SKRect.Create(box[0], box[1], box[2], box[3]), parts, layers);
    }

    private static bool HoldsParts(XElement inElement) => inElement.DescendantsAndSelf().Any(element => element.Attribute("id") != null);

    private void TakeOutDefinitions(XElement inRoot)
    {
        // The array is made first, because the loop removes elements from the tree it was
        // searching.
        foreach (var element in inRoot.Descendants().Where(element => element.Name.LocalName is "linearGradient" or "radialGradient" or "clipPath").ToArray())
        {
            if (!definitions.TryAdd(element.Attribute("id")?.Value ?? "", element)) throw Refuse(element, "its id is used twice");
            element.Remove();
        }
        // A defs that still holds something stays in the tree, and Inherit then refuses it as not
        // drawn.
        inRoot.Descendants().Where(element => element.Name.LocalName == "defs" && !element.HasElements).Remove();
    }

    /// <summary>
    /// Layers are added in painting order. For a path, a group with the id arm and another path,
    /// the part gets one layer, those of the arm follow, and then the part gets a second one.
    /// </summary>
    private void ReadPart(XElement inGroup, DrawingPart inPart, SvgStyle inStyle)
    {
        var run = new List<VectorItem>();
        void EndLayer()
        {
            if (run.Count > 0) layers.Add(new PartLayer(inPart, [.. run]));
            run.Clear();
        }

        foreach (var element in inGroup.Elements())
        {
            if (!HoldsParts(element))
            {
                run.Add(ReadItem(element, inStyle));
                continue;
            }
            EndLayer();
            bool isGroup = element.Name.LocalName == "g";
            // ReadItem already applies the transform of a single shape, so having it in Rest as
            // well would apply it twice.
            var rest = isGroup ? Transform(element).ToNumerics() : Matrix3x2.Identity;
            // The count before adding is the index the part will have. Its parent is already in
            // the list and so has a lower one.
            var part = new DrawingPart(element.Attribute("id")?.Value ?? "", parts.Count, inPart, rest);
            parts.Add(part);
            if (!isGroup)
            {
                layers.Add(new PartLayer(part, [ReadItem(element, inStyle)]));
                continue;
            }
            // The content of such a group is split into layers that are drawn one by one, so there
            // is no single item left to fade or cut as a whole.
            if (Number(element, "opacity", 1) < 1 || element.Attribute("clip-path") != null) throw Refuse(element, "a part that can be posed is neither faded nor cut");
            ReadPart(element, part, Inherit(element, inStyle));
        }
        EndLayer();
    }

    private VectorItem ReadItem(XElement inElement, SvgStyle inStyle)
    {
        var style = Inherit(inElement, inStyle);
        // Opacity is not part of the inherited style: it belongs to this item as a whole, and
        // handing it down would fade the children twice.
        float opacity = Number(inElement, "opacity", 1);
        if (inElement.Name.LocalName == "g")
        {
            var items = inElement.Elements().Select(element => ReadItem(element, style)).ToArray();
            return new VectorGroup(Transform(inElement), opacity, Clip(inElement), items);
        }
        var path = Outline(inElement, style.IsEvenOdd);
        var fill = Paint(inElement, style.Fill, 1, path);
        var stroke = Paint(inElement, style.Stroke, style.StrokeOpacity, path);
        if (stroke != null)
        {
            (stroke.Style, stroke.StrokeWidth, stroke.StrokeJoin, stroke.StrokeCap) = (SKPaintStyle.Stroke, style.StrokeWidth, style.Join, style.Cap);
            if (Numbers(inElement, "stroke-dasharray") is { Length: > 0 } dashes) stroke.PathEffect = SKPathEffect.CreateDash(dashes, 0);
        }
        var shape = new VectorShape(path, fill, stroke, opacity);
        // The shape carries its opacity already, so the group that only adds the transform gets 1.
        return inElement.Attribute("transform") == null ? shape : new VectorGroup(Transform(inElement), 1, null, [shape]);
    }

    /// <summary>
    /// Each element that is drawn passes through here, the root included, so this is also where
    /// unknown elements and attributes are stopped.
    /// </summary>
    private SvgStyle Inherit(XElement inElement, SvgStyle inStyle)
    {
        string name = inElement.Name.LocalName;
        if (!ownAttributes.TryGetValue(name, out string? own)) throw Refuse(inElement, $"<{name}> is not drawn");
        foreach (var attribute in inElement.Attributes().Where(attribute => !attribute.IsNamespaceDeclaration))
        {
            string word = $" {attribute.Name.LocalName} ";
            if (!own.Contains(word) && !COMMON.Contains(word)) throw Refuse(inElement, $"\"{attribute.Name.LocalName}\" on <{name}> is not understood");
        }
        // The parent's value serves as the default, so an attribute on the element wins and a
        // missing one changes nothing.
        return new SvgStyle(
            inElement.Attribute("fill")?.Value ?? inStyle.Fill,
            inElement.Attribute("stroke")?.Value ?? inStyle.Stroke,
            Number(inElement, "stroke-width", inStyle.StrokeWidth),
            Number(inElement, "stroke-opacity", inStyle.StrokeOpacity),
            Word(inElement, "stroke-linejoin", inStyle.Join),
            Word(inElement, "stroke-linecap", inStyle.Cap),
            inElement.Attribute("fill-rule") is { } rule ? rule.Value == "evenodd" : inStyle.IsEvenOdd);
    }

    private SKPath Outline(XElement inElement, bool isEvenOdd)
    {
        string name = inElement.Name.LocalName;
        if (name == "path")
        {
            var path = SKPath.ParseSvgPathData(inElement.Attribute("d")?.Value ?? "") ?? throw Refuse(inElement, "its \"d\" is not a path");
            // Only paths need this: the single outline of a rectangle or an oval fills the same
            // under either rule.
            if (isEvenOdd) path.FillType = SKPathFillType.EvenOdd;
            return path;
        }
        using var builder = new SKPathBuilder();
        if (name == "rect")
        {
            var rect = SKRect.Create(Number(inElement, "x", 0), Number(inElement, "y", 0), Number(inElement, "width", 0), Number(inElement, "height", 0));
            float radius = Number(inElement, "rx", 0);
            // Each radius ends at half its side: an rx of 30 on 100 x 40 gives 30 across and 20
            // down.
            builder.AddRoundRect(rect, Math.Min(radius, rect.Width / 2), Math.Min(radius, rect.Height / 2));
        }
        else
        {
            float radius = Number(inElement, "r", 0);
            // A circle has only r, which then stands for both radii.
            float rx = Number(inElement, "rx", radius), ry = Number(inElement, "ry", radius);
            float x = Number(inElement, "cx", 0), y = Number(inElement, "cy", 0);
            builder.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry));
        }
        return builder.Detach();
    }
}
