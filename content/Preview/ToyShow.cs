/*
 * Shows packed toys one at a time and lets the keys change toy, clip, side and flight. Run
 * prepares the toys and the camera, puts up the first toy and stays in the host's loop, where
 * FrameStep reads the keys and then calls Fly. PutToy and Play bring the toy and clip numbers back
 * into range, so the key handling may step past either end. Place and speed outlive a change of
 * toy.
 */
namespace Vantoria.Content.Preview;

/// <summary>
/// One toy at a time in a window, to be looked at from all sides: left and right choose the clip, up and down the toy, space turns it, and
/// enter throws it across the stage.
/// </summary>
internal sealed class ToyShow : Component
{
    /// <summary>Units a second.</summary>
    const float Throw = 14, Gravity = 30, Wall = 4.6f;

    readonly List<string> names = [.. PackedToys.Names];
    PackedToys toys = null!;
    SceneObject? toy;
    int number, clip;
    bool isLeft;
    Vector2 place, speed;

    public static int Run(string outFolder, string name)
    {
        Host.Start(new() { Window = true, Width = 1280, Height = 720, DataFolder = "", GameAssemblies = [typeof(GameAssembly).Assembly] });
        // An unknown name gives -1, which PutToy turns into the last toy.
        var show = new SceneObject("Show").Add<ToyShow>();
        (show.toys, show.number) = (new(outFolder), show.names.IndexOf(name));
        // The camera looks along the x axis, so world z runs across the picture; Fly therefore
        // puts place.X into z.
        show.Object.Child("Camera").At(50, 2.4f, 0).Turned(0, 270, 0).With<Camera>(camera =>
        {
            camera.Orthographic = true;
            camera.Size = 3.2f;
            camera.Clear = ClearMode.Color;
            camera.Background = Kit.Rgb(0xE8CFA4);
        });
        show.PutToy();
        Host.Loop();
        return 0;
    }

    protected internal override void FrameStep()
    {
        if (Input.KeyDown(Key.Up) || Input.KeyDown(Key.Down))
        {
            number += Input.KeyDown(Key.Up) ? -1 : 1;
            PutToy();
        }
        if (Input.KeyDown(Key.Left) || Input.KeyDown(Key.Right))
        {
            clip += Input.KeyDown(Key.Left) ? -1 : 1;
            Play();
        }
        if (Input.KeyDown(Key.Space))
            isLeft = !isLeft;
        // Only the speed is set, so a throw in mid-air goes on from where the toy is.
        if (Input.KeyDown(Key.Enter))
            speed = new(isLeft ? -Throw : Throw, Throw);
        Fly();
    }

    void PutToy()
    {
        Objects.Destroy(toy);
        // Adding the count first keeps a step below zero positive: with 10 toys, -1 becomes 9. The
        // list must not be empty.
        number = (number + names.Count) % names.Count;
        toy = toys.Put(names[number], Transform);
        Play();
    }

    void Play()
    {
        var player = toy!.GetBelow<ClipPlayer>()!;
        // The clip number is kept from the toy before, which may have had more clips: 5 on a toy
        // with three becomes 2.
        clip = (clip + player.States.Count) % player.States.Count;
        player.CrossFade(player.States[clip].Name, .1f);
        Console.WriteLine($"{names[number]}: {player.States[clip].Name}");
    }

    /// <summary>Felt gives only on a toy that really moves.</summary>
    void Fly()
    {
        if (speed != Vector2.Zero)
        {
            speed.Y -= Gravity * Time.Frame;
            place += speed * Time.Frame;
            // Turns only a toy that is moving outwards; otherwise one still beyond the wall in the
            // next frame would be turned back again.
            if (MathF.Abs(place.X) > Wall && place.X * speed.X > 0)
                speed.X = -speed.X;
            // A fall at 14 rises again at 8.4, with .7 of its sideways speed. Falls of 4 or slower
            // end at rest, and zero speed then skips the physics above.
            if (place.Y < 0)
                (place, speed) = (new(place.X, 0), speed.Y < -4 ? speed * new Vector2(.7f, -.6f) : Vector2.Zero);
        }
        toy!.At(0, place.Y, place.X).Turned(0, isLeft ? 180 : 0, 0);
    }
}
