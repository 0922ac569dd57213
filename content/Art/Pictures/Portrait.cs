using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Figures;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Toys as they sit for a picture.</summary>
internal static class Portrait
{
    /// <summary>Degrees from the profile towards the eye.</summary>
    const float Shown = 58;

    /// <summary>A figure with one arm raised and the head a little aside.</summary>
    /// <param name="isPlayer">The player in this job.</param>
    /// <param name="isDraft">A simplified model, for a silhouette.</param>
    public static ToyPicture Figure(Trade trade, FaceLook? face = null, Matrix4x4? place = null, ToyPicture? onto = null, bool isPlayer = false,
        bool isDraft = false)
    {
        var figure = Figures.Figure.Make(trade, isPlayer);
        var at = place ?? Placed();
        var pose = figure.Skeleton.Pose(("Head", -4, 0, 5), ("ArmR", -34, 0, 26), ("ForeR", -30, 0, 20), ("ArmL", -8, 0, -10));
        // The held item stays upright in any pose of the arm.
        pose["Grip"] = Matrix4x4.CreateTranslation(pose["Grip"].Translation);
        var tool = new Model(null, 320);
        trade.Tool(tool);
        var held = tool.Build(isDraft);
        var picture = (onto ?? new()).Add(figure.M.Build(isDraft), pose, at, face ?? trade.Face).Add(held, pose["Grip"] * at);
        return trade.InBothHands ? picture.Add(held, Matrix4x4.CreateTranslation(pose["Grip2"].Translation) * at) : picture;
    }

    public static ToyPicture Creature(Kind kind, Matrix4x4? place = null, ToyPicture? onto = null)
    {
        var creature = Creatures.Creature.Make(kind);
        return (onto ?? new()).Add(creature.M.Build(), creature.Skeleton.Pose(("Head", 0, 0, 4)), place ?? Placed(), kind.Face);
    }

    /// <summary>A single item, seen a little from above.</summary>
    /// <param name="isBrass">In brass, as a weapon that is made for one companion.</param>
    public static ToyPicture Thing(Action<Model> make, float tilt, bool isBrass = false)
    {
        var model = new Model(null, 900);
        make(model);
        return new ToyPicture()
            .Add(isBrass ? model.Build().InBrass() : model.Build(), Matrix4x4.CreateFromQuaternion(Maths.Euler(0, 64, 0) * Maths.Euler(12, 0, tilt)));
    }

    public static Matrix4x4 Placed(float x = 0, float y = 0, float scale = 1, bool left = false, float depth = 0) =>
        Matrix4x4.CreateFromQuaternion(Maths.Euler(0, left ? 180 - Shown : Shown,
            0)) * Matrix4x4.CreateScale(scale) * Matrix4x4.CreateTranslation(-depth, y, x);
}
