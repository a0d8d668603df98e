<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VSysInfo</name>
    <message>
        <source>Microsoft Windows 3.x</source>
        <translation>Microsoft Windows 3.x</translation>
    </message>
    <message>
        <source>Microsoft Windows 95</source>
        <translation>Microsoft Windows 95</translation>
    </message>
    <message>
        <source>Microsoft Windows 98</source>
        <translation>Microsoft Windows 98</translation>
    </message>
    <message>
        <source>Microsoft Windows Millenium</source>
        <translation>Microsoft Windows Millennium</translation>
    </message>
    <message>
        <source>Microsoft Windows basado en MS-DOS</source>
        <translation>Microsoft Windows based on MS-DOS</translation>
    </message>
    <message>
        <source>Microsoft Windows NT</source>
        <translation>Microsoft Windows NT</translation>
    </message>
    <message>
        <source>Microsoft Windows 2000</source>
        <translation>Microsoft Windows 2000</translation>
    </message>
    <message>
        <source>Microsoft Windows XP</source>
        <translation>Microsoft Windows XP</translation>
    </message>
    <message>
        <source>Microsoft Windows 2003</source>
        <translation>Microsoft Windows 2003</translation>
    </message>
    <message>
        <source>Microsoft Windows Vista</source>
        <translation>Microsoft Windows Vista</translation>
    </message>
    <message>
        <source>Microsoft Windows 7</source>
        <translation>Microsoft Windows 7</translation>
    </message>
    <message>
        <source>Microsoft Windows 8</source>
        <translation>Microsoft Windows 8</translation>
    </message>
    <message>
        <source>Microsoft Windows 8.1</source>
        <translation>Microsoft Windows 8.1</translation>
    </message>
    <message>
        <source>Microsoft Windows 10</source>
        <translation>Microsoft Windows 10</translation>
    </message>
    <message>
        <source>Microsoft Windows basado en núcleo NT</source>
        <translation>Microsoft Windows based on the NT kernel</translation>
    </message>
    <message>
        <source>Microsoft Windows CE</source>
        <translation>Microsoft Windows CE</translation>
    </message>
    <message>
        <source>Microsoft Windows CE .NET</source>
        <translation>Microsoft Windows CE .NET</translation>
    </message>
    <message>
        <source>Microsoft Windows CE 5.x</source>
        <translation>Microsoft Windows CE 5.x</translation>
    </message>
    <message>
        <source>Microsoft Windows CE 6.x</source>
        <translation>Microsoft Windows CE 6.x</translation>
    </message>
    <message>
        <source>Microsoft Windows basado en núleo CE</source>
        <translation>Microsoft Windows based on the CE kernel</translation>
    </message>
    <message>
        <source>OS X 9.x</source>
        <translation>OS X 9.x</translation>
    </message>
    <message>
        <source>OS X 10.0 (Cheetah)</source>
        <translation>OS X 10.0 (Cheetah)</translation>
    </message>
    <message>
        <source>OS X 10.1 (Puma)</source>
        <translation>OS X 10.1 (Puma)</translation>
    </message>
    <message>
        <source>OS X 10.2 (Jaguar)</source>
        <translation>OS X 10.2 (Jaguar)</translation>
    </message>
    <message>
        <source>OS X 10.3 (Panther)</source>
        <translation>OS X 10.3 (Panther)</translation>
    </message>
    <message>
        <source>OS X 10.4 (Tiger)</source>
        <translation>OS X 10.4 (Tiger)</translation>
    </message>
    <message>
        <source>OS X 10.5 (Leopard)</source>
        <translation>OS X 10.5 (Leopard)</translation>
    </message>
    <message>
        <source>OS X 10.6 (Snow Leopard)</source>
        <translation>OS X 10.6 (Snow Leopard)</translation>
    </message>
    <message>
        <source>OS X 10.7 (Lion)</source>
        <translation>OS X 10.7 (Lion)</translation>
    </message>
    <message>
        <source>OS X 10.8 (Mountain Lion)</source>
        <translation>OS X 10.8 (Mountain Lion)</translation>
    </message>
    <message>
        <source>OS X 10.9 (Mavericks)</source>
        <translation>OS X 10.9 (Mavericks)</translation>
    </message>
    <message>
        <source>OS X 10.10 (Yosemite)</source>
        <translation>OS X 10.10 (Yosemite)</translation>
    </message>
    <message>
        <source>OS X 10.11 (El Capitan)</source>
        <translation>OS X 10.11 (El Capitan)</translation>
    </message>
    <message>
        <source>OS X 10.12 (Sierra)</source>
        <translation>OS X 10.12 (Sierra)</translation>
    </message>
    <message>
        <source>Basado en OS X</source>
        <translation>Based on OS X</translation>
    </message>
    <message>
        <source>Embedded Linux</source>
        <translation>Embedded Linux</translation>
    </message>
    <message>
        <source>Aix</source>
        <translation>Aix</translation>
    </message>
    <message>
        <source>BSD 4.4</source>
        <translation>BSD 4.4</translation>
    </message>
    <message>
        <source>Unixware7, OpenUnix 8</source>
        <translation>Unixware7, OpenUnix 8</translation>
    </message>
    <message>
        <source>BSD</source>
        <translation>BSD</translation>
    </message>
    <message>
        <source>Cygwin</source>
        <translation>Cygwin</translation>
    </message>
    <message>
        <source>DG/UX</source>
        <translation>DG/UX</translation>
    </message>
    <message>
        <source>Dynix/ptx</source>
        <translation>Dynix/ptx</translation>
    </message>
    <message>
        <source>FreeBSD</source>
        <translation>FreeBSD</translation>
    </message>
    <message>
        <source>HP-UX</source>
        <translation>HP-UX</translation>
    </message>
    <message>
        <source>GNU Hurd</source>
        <translation>GNU Hurd</translation>
    </message>
    <message>
        <source>SGI Irix</source>
        <translation>SGI Irix</translation>
    </message>
    <message>
        <source>Linux</source>
        <translation>Linux</translation>
    </message>
    <message>
        <source>LynxOS</source>
        <translation>LynxOS</translation>
    </message>
    <message>
        <source>NetBSD</source>
        <translation>NetBSD</translation>
    </message>
    <message>
        <source>OS2</source>
        <translation>OS2</translation>
    </message>
    <message>
        <source>OpenBSD</source>
        <translation>OpenBSD</translation>
    </message>
    <message>
        <source>XFree - OS/2</source>
        <translation>XFree - OS/2</translation>
    </message>
    <message>
        <source>HP Tru64</source>
        <translation>HP Tru64</translation>
    </message>
    <message>
        <source>QNX RTP 6.1</source>
        <translation>QNX RTP 6.1</translation>
    </message>
    <message>
        <source>QNX</source>
        <translation>QNX</translation>
    </message>
    <message>
        <source>Relian Unix</source>
        <translation>Relian Unix</translation>
    </message>
    <message>
        <source>SCO OpenServer 5</source>
        <translation>SCO OpenServer 5</translation>
    </message>
    <message>
        <source>Sun Solaris</source>
        <translation>Sun Solaris</translation>
    </message>
    <message>
        <source>Dec Ultrix</source>
        <translation>Dec Ultrix</translation>
    </message>
    <message>
        <source>Unix BDS/SYSV</source>
        <translation>Unix BDS/SYSV</translation>
    </message>
    <message>
        <source>Sistema basado en X11</source>
        <translation>System based on X11</translation>
    </message>
    <message>
        <source>iOS</source>
        <translation>iOS</translation>
    </message>
    <message>
        <source>iOS 4.3</source>
        <translation>iOS 4.3</translation>
    </message>
    <message>
        <source>iOS 5.0</source>
        <translation>iOS 5.0</translation>
    </message>
    <message>
        <source>iOS 5.1</source>
        <translation>iOS 5.1</translation>
    </message>
    <message>
        <source>iOS 6.0</source>
        <translation>iOS 6.0</translation>
    </message>
    <message>
        <source>iOS 6.1</source>
        <translation>iOS 6.1</translation>
    </message>
    <message>
        <source>iOS 7.0</source>
        <translation>iOS 7.0</translation>
    </message>
    <message>
        <source>iOS 7.1</source>
        <translation>iOS 7.1</translation>
    </message>
    <message>
        <source>iOS 8.0</source>
        <translation>iOS 8.0</translation>
    </message>
    <message>
        <source>iOS 8.1</source>
        <translation>iOS 8.1</translation>
    </message>
    <message>
        <source>iOS 8.2</source>
        <translation>iOS 8.2</translation>
    </message>
    <message>
        <source>iOS 8.3</source>
        <translation>iOS 8.3</translation>
    </message>
    <message>
        <source>iOS 8.4</source>
        <translation>iOS 8.4</translation>
    </message>
    <message>
        <source>iOS 9.0</source>
        <translation>iOS 9.0</translation>
    </message>
    <message>
        <source>iOS 9.1</source>
        <translation>iOS 9.1</translation>
    </message>
    <message>
        <source>iOS 9.2</source>
        <translation>iOS 9.2</translation>
    </message>
    <message>
        <source>iOS 9.3</source>
        <translation>iOS 9.3</translation>
    </message>
    <message>
        <source>iOS 10.0</source>
        <translation>iOS 10.0</translation>
    </message>
    <message>
        <source>Basado en iOS</source>
        <translation>Based on iOS</translation>
    </message>
    <message>
        <source>OS X Based</source>
        <translation>OS X Based</translation>
    </message>
    <message>
        <source>iOS Based</source>
        <translation>iOS Based</translation>
    </message>
    <message>
        <source>MS-DOS based</source>
        <translation>MS-DOS based</translation>
    </message>
    <message>
        <source>NT Based</source>
        <translation>NT Based</translation>
    </message>
    <message>
        <source>CE Based</source>
        <translation>CE Based</translation>
    </message>
    <message>
        <source>OS X</source>
        <translation>OS X</translation>
    </message>
    <message>
        <source>Microsoft Windows</source>
        <translation>Microsoft Windows</translation>
    </message>
    <message>
        <source>X11</source>
        <translation>X11</translation>
    </message>
    <message>
        <source>Plataforma desconocida</source>
        <translation>Unknown platform</translation>
    </message>
    <message>
        <source>Sistema desconocido</source>
        <translation>Unknown system</translation>
    </message>
    <message>
        <source>Todas las plataformas</source>
        <translation>All platforms</translation>
    </message>
    <message>
        <source>Subplataforma desconocida</source>
        <translation>Unknown subplatform</translation>
    </message>
</context>
</TS>
