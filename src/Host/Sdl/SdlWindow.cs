using SDL;
using static SDL.SDL3;

namespace Larkmoor.Host.Sdl;

/// <summary>The real window with its OpenGL context.</summary>
public sealed unsafe partial class SdlWindow : IWindow
{
    // The first that the machine offers is taken. Clip control, which keeps the fine depth steps apart, came with 4.5.
    static readonly (int Major, int Minor)[] versions = [(4, 5), (4, 1), (3, 3)];

    /// <summary>The player has let go of the window's edge when it kept its size for so many pictures: a second.</summary>
    const int FramesToSettle = 20;

    SDL_Window* window;
    SDL_GLContextState* context;
    string title;

    public int Width { get; private set; }
    public int Height { get; private set; }
    public float ContentScale { get; private set; } = 1;
    public bool IsFocused { get; private set; }
    public bool IsMinimised { get; private set; }
    public bool HasPlayer => true;
    public bool CloseRequested { get; set; }
    public bool QuitRequested { get; set; }

    /// <summary>Pictures still to be shown before the memory of other sizes is given back.</summary>
    int framesToTidy;

    /// <summary>The system has lost a part of what the window shows, or all of it.</summary>
    bool hasLostPicture;

    public bool IsFullScreen
    {
        get => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set
        {
            if (value != IsFullScreen && !SDL_SetWindowFullscreen(window, value))
                Console.Error.WriteLine("Full screen: " + SDL_GetError());
        }
    }

    public string Title
    {
        get => title;
        set => SDL_SetWindowTitle(window, title = value);
    }

    /// <summary>Opens the window and makes this the machine that the game runs on.</summary>
    /// <param name="width">For a screen without scaling, like the height.</param>
    public static SdlWindow Open(string title, int width, int height)
    {
        var window = new SdlWindow(title, width, height);
        Machine.Window = window;
        Machine.System = new SdlSystem();
        var card = new GlDevice(window);
        // A real card draws everything in no time, and keeps most of it: to look for changes would take longer.
        Machine.Gpu = card.IsProcessor ? new SparingGpu(card) : card;
        return window;
    }

    SdlWindow(string title, int width, int height)
    {
        this.title = title;
        var icons = Task.Run(ReadIcons);
        // A finger is a finger and a mouse is a mouse: the game tells them apart.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0"u8);
        // The closed window asks first; a quit event then always means the system.
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8);
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        // Without a desktop session there is nobody to talk to, but the library would start programs to look for somebody.
        SDL_setenv_unsafe("DBUS_SESSION_BUS_ADDRESS", $"unix:path={Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR")}/bus", 0);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException("No display: " + SDL_GetError());

        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        // The picture is drawn elsewhere, and has its depths there.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        // Where the processor draws, Mesa would share that among threads, and free what one of them may still write to: the game crashes.
        // Nothing is lost without them: to wake them for each picture took as much time as they spared, on large screens too.
        SDL_setenv_unsafe("LP_NUM_THREADS", "0", 0);

        SDL_Rect room;
        var screen = SDL_GetPrimaryDisplay();
        if (SDL_GetDisplayUsableBounds(screen, &room))
            (width, height) = WindowSize.Fit(width, height, SDL_GetDisplayContentScale(screen), (room.w, room.h));
        window = SDL_CreateWindow(title, width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL
            | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window == null)
            throw new InvalidOperationException("No window: " + SDL_GetError());
        SDL_SetWindowMinimumSize(window, 240, 280);
        SetIcon(icons.GetAwaiter().GetResult());

        foreach (var (major, minor) in versions)
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, major);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, minor);
            context = SDL_GL_CreateContext(window);
            if (context != null)
                break;
        }
        if (context == null)
            throw new InvalidOperationException("No OpenGL: " + SDL_GetError());

        // The frame loop paces itself.
        SDL_GL_SetSwapInterval(0);
        ReadSize();
        IsFocused = true;
    }

    /// <summary>
    /// The pictures in the content's folder "icon" are the same in several sizes; the system takes the one that fits. X11 only
    /// gets the first and scales it: one of middle size.
    /// </summary>
    static Picture[] ReadIcons()
    {
        var folder = Path.Combine(Machine.ContentFolder, "icon");
        var files = Directory.Exists(folder) ? Directory.GetFiles(folder) : [];
        return [.. files.OrderBy(file => !file.EndsWith("064.png")).Select(file => Picture.Decode(File.ReadAllBytes(file))).OfType<Picture>()];
    }

    void SetIcon(Picture[] pictures)
    {
        SDL_Surface* icon = null;
        foreach (var picture in pictures)
        {
            var surface = SDL_CreateSurface(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888);
            if (surface == null)
                break;
            for (var y = 0; y < picture.Height; y++)
                picture.Pixels.AsSpan(y * picture.Width, picture.Width).CopyTo(new Span<int>((byte*)surface->pixels + y * surface->pitch, picture.Width));
            if (icon == null)
                icon = surface;
            else
            {
                SDL_AddSurfaceAlternateImage(icon, surface);
                SDL_DestroySurface(surface);
            }
        }
        if (icon == null)
            return;
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }

    public nint GetProcAddress(string name) => SDL_GL_GetProcAddress(name);

    public void Present()
    {
        if (Machine.Gpu.Present(hasLostPicture))
            SDL_GL_SwapWindow(window);
        hasLostPicture = false;
        if (framesToTidy > 0 && --framesToTidy == 0)
            SpareMemory.GiveBack();
    }

    public void Raise()
    {
        if (IsMinimised)
            SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    void ReadSize()
    {
        int width, height;
        if (IsMinimised || !SDL_GetWindowSizeInPixels(window, &width, &height) || width < 1 || height < 1)
            return;
        // Each size had pictures of its own, and while the player pulls at the window there is one after the other.
        if (Width != 0 && (Width, Height) != (width, height))
            framesToTidy = FramesToSettle;
        Width = width;
        Height = height;
        ContentScale = Math.Max(1, SDL_GetWindowDisplayScale(window));
    }

    public void StartTextInput(int x, int y, int width, int height)
    {
        var density = Math.Max(0.1f, SDL_GetWindowPixelDensity(window));
        var area = new SDL_Rect
        {
            x = (int)(x / density), y = (int)(y / density), w = (int)(width / density), h = (int)(height / density),
        };
        SDL_SetTextInputArea(window, &area, 0);
        SDL_StartTextInput(window);
    }

    public void StopTextInput() => SDL_StopTextInput(window);

    public void Dispose()
    {
        if (window == null)
            return;
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        window = null;
        SDL_Quit();
    }
}
