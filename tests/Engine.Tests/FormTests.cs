/*
 * Puts a form with one control of several kinds into a window held in memory and works it as a
 * player would, through reported touches and keys. The helpers feed the shared Devices and then
 * run frames, because the form takes in its input during a frame. Dispose resets the host, so that
 * the window, camera and devices don't reach the next test.
 */
using System.Numerics;
using SkiaSharp;

namespace Quillmere.Engine.Tests;

public sealed class FormTests : IDisposable
{
    private readonly Form _form;
    private readonly TextInput _title, _story;
    private readonly Toggle _toggle;
    private readonly Choice _choice;
    private int _clicks;

    public FormTests()
    {
        Display.Window = new MemoryWindow(320, 240);
        _ = new Camera("Camera") { Position = new Vector3(10, 7.5f, 0), PixelArea = new Rect(0, 0, 320, 240) };
        _form = new Form("form", 200, 100, new FormStyle(new Font("font", SKTypeface.Default), 14));
        _title = new TextInput(_form, new Rect(10, 10, 100, 12));
        _story = new TextInput(_form, new Rect(10, 30, 100, 30));
        _toggle = new Toggle(_form, new Rect(120, 10, 12, 12), "Sound");
        _choice = new Choice(_form, new Rect(120, 30, 70, 12)) { Options = ["One", "Two", "Three"] };
        _ = new Button(_form, new Rect(10, 80, 50, 12), "Send", () => _clicks++);
    }

    public void Dispose() => Host.Reset();

    [Fact]
    public void Typed_text_goes_to_the_field_that_was_clicked_last()
    {
        Type("lost");
        Click(15, 15);
        Type("The bridge");
        Assert.True(Devices.Keyboard.WantsText);
        // Takes the last letter off the title. The Return after it adds nothing there, while in
        // the taller story field it breaks the line.
        Press(Key.Backspace);
        Press(Key.Return);
        Click(15, 35);
        Type("is ");
        Press(Key.Return);
        Type("out😀");
        // The emoji is two chars in a string, and one Backspace must remove both.
        Press(Key.Backspace);

        Assert.Equal("The bridg", _title.Text);
        Assert.Equal("is \nout", _story.Text);

        // A click on bare form takes the focus away, and the text typed next is lost.
        Click(5, 5);
        Type("lost");
        Assert.Null(_form.Focused);
        Assert.False(Devices.Keyboard.WantsText);
        Assert.Equal("is \nout", _story.Text);
    }

    [Fact]
    public void A_click_reaches_only_what_lies_on_top()
    {
        Click(125, 15);
        Assert.True(_toggle.IsOn);
        // The right end of the choice steps forwards, as the right key does: three steps through
        // three options come round to One. The left end then steps back from One to Three.
        Click(185, 35);
        Press(Key.Right);
        Press(Key.Right);
        Assert.Equal("One", _choice.Chosen);
        Click(125, 35);
        Assert.Equal("Three", _choice.Chosen);
        Click(20, 85);

        // Made last and as large as the form, the panel lies over the button and catches the
        // click. Once it is hidden the button counts again, until the form itself is hidden.
        var message = new Panel(_form, new Rect(0, 0, 200, 100));
        Click(20, 85);
        Assert.Equal(1, _clicks);

        message.Active = false;
        Click(20, 85);
        _form.Active = false;
        Click(20, 85);
        Assert.Equal(2, _clicks);
    }

    // The form's corner lies at (60, 70) of a display without scaling.
    private static void Click(int x, int y)
    {
        // Touches count y from the bottom of the 240 pixels, the form from its top: Click(15, 15)
        // is reported at (75, 155). Both phases arrive before the first frame, and the second
        // frame leaves time for the release to be seen.
        Devices.Mouse.Report(new Touch(0, TouchPhase.Began, 60 + x, 240 - (70 + y)));
        Devices.Mouse.Report(new Touch(0, TouchPhase.Ended, 60 + x, 240 - (70 + y)));
        Host.Frame(0.1);
        Host.Frame(0.1);
    }

    private static void Type(string text)
    {
        Devices.Keyboard.Type(text);
        Host.Frame(0.1);
    }

    private static void Press(int key)
    {
        Devices.Keyboard.Press(key);
        Host.Frame(0.1);
        Devices.Keyboard.Release(key);
        Host.Frame(0.1);
    }
}
