namespace Vantoria.Game.Ui.Frame;

/// <summary>Gives pictures that are shipped with the program. For template authors; no template uses it yet.</summary>
public class QorTextureManager : Component
{
    public string FirstPath = "Texture/";
    public string[] TexturePath = ["Title"];

    static QorTextureManager? instance;

    public static QorTextureManager Instance => Objects.Only(ref instance) is { } found ? found : instance = Make();

    /// <summary>Null when there is no such picture.</summary>
    public Texture? GetTexture(int index) => BuiltIn.Load<Texture>(FirstPath + GetTextureName(index));

    string GetTextureName(int index) => TexturePath[index];

    static QorTextureManager Make() =>
        Objects.Instantiate(BuiltIn.Load<Template>("TextureManager"))?.Get<QorTextureManager>()
            ?? new SceneObject("TextureManager").Add<QorTextureManager>();
}
