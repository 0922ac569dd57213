/*
 * Checks that an icon requested through one QorCharaIconList still reaches its sprite when that
 * list is destroyed during the load and a second list with the same atlas exists.
 */
using Vantoria.Game.Battle.Hud.PartyIcons;

namespace Vantoria.Game.Tests.Resources;

public class FaceTests
{
    [Fact]
    public void A_face_comes_though_the_screen_that_was_loading_it_went_away()
    {
        using var run = new PatchRun();
        var picture = new Picture(8, 8).ToTexture();
        picture.Name = "Faces";
        run.Publish("P_Faces", 1,
            new Atlas { Name = "P_Faces", Texture = picture, SpriteList = [new() { Name = "chr_icon_7", Outer = new(0, 0, 8, 8) }] });
        run.StartGame();
        var before = run.Run.Make<QorCharaIconList>(faces => faces.atlasNameArray = ["P_Faces"]);
        var sprite = run.Run.Make<Sprite>();
        before.Show(sprite, before.CreateIconName(7));
        // The load must still be pending here, or destroying the first list below would prove
        // nothing.
        Assert.True(before.LoadingFlag);

        var after = run.Run.Make<QorCharaIconList>(faces => faces.atlasNameArray = ["P_Faces"]);
        Objects.Destroy(before.Object);
        run.Run.Until(() => sprite.SpriteName == "chr_icon_7");
        Assert.Same(after, QorCharaIconList.Instance);
    }
}
