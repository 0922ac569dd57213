using System.Globalization;

namespace Vantoria.Game.Battle.Stage.Places;

/// <summary>Shared by all components that place an object on a stage.</summary>
static class PutPoint
{
    public const string UnknownEnemy = "enemys テーブルにモンスター情報がありません！->";
    public const string UnknownSupporter = "enemys テーブルにサポーター情報がありません！->";

    public static QorTableData? Enemies => QorDataTableManager.Instance.GetTableData("enemys");

    /// <summary>Enemies come from the right and look to the left.</summary>
    public static Quaternion Left => Maths.AngleAxis(180, Vector3.UnitY);

    /// <summary>The area is only a place: nothing bumps into it.</summary>
    public static Collider? Prepare(SceneObject point)
    {
        point.Layer = (int)Layer.IgnoreRaycast;
        if (point.Get<Collider>() is not { } area)
            return null;
        area.IsTrigger = true;
        return area;
    }

    /// <summary>Anywhere in a box, on the rim of a ball, or just there; always in the plane of the battle.</summary>
    public static Vector3 Choose(SceneObject point, Collider? area)
    {
        var place = area switch
        {
            BoxCollider box => point.Transform.ToWorld(box.Center + box.Size * new Vector3(Offset(), Offset(), Offset())),
            SphereCollider ball => point.Transform.ToWorld(ball.Center)
                + Vector3.Transform(Vector3.UnitY, Maths.AngleAxis(Rand.Range(0f, 360f), Vector3.UnitX)) * ball.Radius,
            _ => point.Transform.Position,
        };
        return place with { X = 0 };

        static float Offset() => Rand.Range(-0.5f, 0.5f);
    }

    /// <summary>Puts a copy of a loaded asset into the battle; null when there is no such asset.</summary>
    public static T? Create<T>(SceneObject point, string path, Vector3 place, UnitType type) where T : QorBattleController2
    {
        if (QorPatchManager.Instance.GetAssetBundleObject(point, path) is not Template template)
            return null;
        var unit = Objects.Instantiate(template, place, Quaternion.Identity)!;
        QorBattleManager.Instance.AddBattleObject(unit, type);
        return unit.Get<T>();
    }

    /// <summary>Puts a figure that stood here before back to its place.</summary>
    public static QorAvatar? Reuse(string avatarName, Vector3 place, float scale)
    {
        if (avatarName == "" || QorAvatarManager.Instance.GetAvatar(avatarName, true) is not { } avatar)
            return null;
        avatar.ResetData();
        avatar.Transform.Position = place;
        avatar.Transform.LocalScale = new(scale);
        avatar.SetRendererLayer((int)Layer.NoneDraw);
        return avatar;
    }

    /// <summary>A unit's name with its level.</summary>
    public static string NameOf(int textId, int level)
    {
        var name = QorDataTableManager.Instance.GetText(textId);
        // A text that begins with the level has none to show.
        return name.IndexOf("%d", StringComparison.OrdinalIgnoreCase) > 0
            ? name.Replace("%d", level.ToString(CultureInfo.InvariantCulture), StringComparison.OrdinalIgnoreCase)
            : name;
    }
}
