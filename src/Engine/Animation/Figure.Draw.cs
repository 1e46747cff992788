/*
 * Paints the figure from its drawing and the pose its clips give it at this moment. TakePose fills
 * places and poses, both indexed by part, and has to run before DrawNow reads them; OnDraw sees to
 * that, then calls DrawNow directly or through a snapshot. DrawNow lays the glow below, the layers
 * over it and the clip's pictures on top.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

public sealed partial class Figure
{
    private const float GLOW_WIDTH = 5;
    private const int GLOW_COPIES = 8;

    private static readonly SKColor struck = SKColors.White.WithAlpha(178);
    private readonly SKPaint fade = new();

    private Matrix3x2[] places = [];
    private PartPose[] poses = [];
    private float shownAlpha;

    private void DrawNow(Painter inPainter)
    {
        var whole = Animator.PoseOf("whole");
        float alpha = inPainter.Alpha * whole.Alpha;
        // A picture of its own costs as much as twenty figures: while the fading goes on, nobody sees the parts shine through each other.
        bool isFaded = alpha < 0.995f && alpha == shownAlpha;
        // Set only after the comparison above: when alpha drops from 1 to 0.5 and stays, the first
        // painting at 0.5 draws the parts singly and the second uses a layer.
        shownAlpha = alpha;
        if (alpha > 0)
        {
            if (isFaded) BeginFade(inPainter, alpha);
            else inPainter.Push(Matrix3x2.Identity, whole.Alpha);
            if (Glow is { } glow) DrawGlow(inPainter, glow);
            DrawLayers(inPainter, ToneNow(whole));
            inPainter.Pop();
            if (isFaded) inPainter.Canvas.Restore();
        }
        // Outside the fade, so a puff still shows when the figure itself has faded to 0.
        DrawPictures(inPainter);
    }

    /// <summary>
    /// The flash of a blow goes first, then the colour set on the figure, then the clip's.
    /// </summary>
    private Tone ToneNow(PartPose inWhole) =>
        inWhole.Tone with { Wash = sinceFlinch < FLASH_SECONDS ? struck : Wash ?? inWhole.Tone.Wash, Tint = Tint ?? inWhole.Tone.Tint };

    /// <summary>Everything but the shadow moves with the part called "whole", about the point between the feet.</summary>
    private void TakePose()
    {
        var parts = Drawing.Parts;
        if (places.Length < parts.Count) (places, poses) = (new Matrix3x2[parts.Count], new PartPose[parts.Count]);
        var whole = WholeMatrix;
        for (int i = 0; i < parts.Count; i++)
        {
            var part = parts[i];
            poses[i] = Animator.PoseOf(part.Name);
            // Applied from left to right: blink or gaze, then the pose about the pivot, then the
            // place at rest.
            places[i] = EyesMatrix(part.Name) * poses[i].Matrix * part.Rest;
            if (part.Parent is not { } parent) continue;
            // Only parts two levels below the root take it directly; deeper ones inherit it
            // through their parent, so it is not applied twice.
            if (parent.Parent is { Parent: null } && part.Name != SHADOW) places[i] *= whole;
            // Relies on parents standing before their children in Parts.
            places[i] *= places[parent.Index];
        }
    }

    private void DrawLayers(Painter inPainter, Tone inTone, bool isWithShadow = true)
    {
        var layers = Drawing.Layers;
        for (int i = 0; i < layers.Count; i++)
        {
            var part = layers[i].Part;
            var pose = poses[part.Index];
            if (pose.Alpha <= 0 || IsHidden(part) || (part.Name == SHADOW && !isWithShadow)) continue;
            if (pose.Picture != null) continue;
            inPainter.DrawPart(layers[i], places[part.Index], part.Name == SHADOW ? default : Mix(inTone, pose.Tone), pose.Alpha);
        }
    }

    /// <summary>What a clip shows beside the figure's own parts: a puff, stars, a glow.</summary>
    private void DrawPictures(Painter inPainter)
    {
        string[] shown = Animator.Clip?.PicturedParts ?? [];
        foreach (string name in shown)
        {
            var pose = Animator.PoseOf(name);
            if (pose.Picture == null || pose.Alpha <= 0) continue;
            // A * at the end becomes the last word of the figure's own name: "raccoon" for
            // "101005-bandit-raccoon".
            var picture = Pictures.Get(pose.Picture.EndsWith('*') ? pose.Picture[..^1] + Picture[(Picture.LastIndexOf('-') + 1)..] : pose.Picture);
            var place = pose.Matrix * (Drawing.Find(name) is { } part ? part.Rest * places[part.Parent!.Index] : Matrix3x2.Identity);
            inPainter.Push(place, pose.Alpha);
            inPainter.DrawPicture(picture, SKRect.Create(-picture.Size.X / 2, -picture.Size.Y / 2, picture.Size.X, picture.Size.Y));
            inPainter.Pop();
        }
    }

    private void DrawGlow(Painter inPainter, SKColor inColor)
    {
        var tone = Tone.Silhouette(inColor);
        for (int i = 0; i < GLOW_COPIES; i++)
        {
            // Copies stand 45 degrees apart; the layers painted over them later leave only the rim
            // visible.
            var (y, x) = MathF.SinCos(i * (2 * MathF.PI / GLOW_COPIES));
            inPainter.Push(Matrix3x2.CreateTranslation(x * GLOW_WIDTH, y * GLOW_WIDTH), 1);
            DrawLayers(inPainter, tone, isWithShadow: false);
            inPainter.Pop();
        }
    }

    /// <summary>The figure fades as one picture: its parts overlap and would shine through each other.</summary>
    private void BeginFade(Painter inPainter, float inAlpha)
    {
        var bounds = Drawing.Bounds;
        bounds.Inflate(bounds.Width / 2, bounds.Height / 2);
        fade.Color = SKColors.Black.WithAlpha((byte)(inAlpha * 255));
        inPainter.Canvas.SaveLayer(bounds, fade);
        // The layer already carries the full alpha, so the painter's own is undone inside it: with
        // 0.5 * 0.8 the layer gets 0.4, and pushing 2 brings 0.5 back to 1.
        inPainter.Push(Matrix3x2.Identity, 1 / inPainter.Alpha);
    }

    /// <summary>What the whole figure wears goes before what one part does.</summary>
    private static Tone Mix(Tone inWhole, Tone inPart) =>
        new(inWhole.Tint ?? inPart.Tint, inWhole.Wash ?? inPart.Wash, inWhole.IsGrey, inWhole.Shine ?? inPart.Shine);

    /// <summary>
    /// Hiding a part also hides those below it, whereas an alpha of 0 in its pose hides only the
    /// part itself.
    /// </summary>
    private bool IsHidden(DrawingPart inPart)
    {
        if (hidden.Count == 0) return false;
        for (DrawingPart? part = inPart; part != null; part = part.Parent)
            if (hidden.Contains(part.Name)) return true;
        return false;
    }
}
