namespace Vantoria.Game.Core.Effects;

/// <summary>The plane beyond which an effect's surface is not drawn, as its shader takes it.</summary>
static class CutPlane
{
    static readonly int position = Shader.PropertyId("_ObjPos"), normal = Shader.PropertyId("_ObjNormal"), offset = Shader.PropertyId("_CutOffset");

    internal static void Set(Material material, Vector3 place, Vector3 direction, float cutOffset)
    {
        SetPosition(material, place);
        material.SetVector(normal, new Vector4(direction, 0));
        material.SetFloat(offset, cutOffset);
    }

    internal static void SetPosition(Material material, Vector3 place) => material.SetVector(position, new Vector4(place, 0));
}
