<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<!-- Menus and messages of the code editor and the web engine, whose packages have no current translation. Edited by hand. -->
<TS version="2.1" language="es" sourcelanguage="en">
<context>
    <name>QsciScintilla</name>
    <message>
        <source>&amp;Undo</source>
        <translation>&amp;Deshacer</translation>
    </message>
    <message>
        <source>&amp;Redo</source>
        <translation>&amp;Rehacer</translation>
    </message>
    <message>
        <source>Cu&amp;t</source>
        <translation>Cor&amp;tar</translation>
    </message>
    <message>
        <source>&amp;Copy</source>
        <translation>&amp;Copiar</translation>
    </message>
    <message>
        <source>&amp;Paste</source>
        <translation>&amp;Pegar</translation>
    </message>
    <message>
        <source>Delete</source>
        <translation>Borrar</translation>
    </message>
    <message>
        <source>Select All</source>
        <translation>Seleccionar todo</translation>
    </message>
</context>
<context>
    <name>RenderViewContextMenuQt</name>
    <message>
        <source>Back</source>
        <translation>Atrás</translation>
    </message>
    <message>
        <source>Forward</source>
        <translation>Adelante</translation>
    </message>
    <message>
        <source>Reload</source>
        <translation>Recargar</translation>
    </message>
    <message>
        <source>Cut</source>
        <translation>Cortar</translation>
    </message>
    <message>
        <source>Copy</source>
        <translation>Copiar</translation>
    </message>
    <message>
        <source>Paste</source>
        <translation>Pegar</translation>
    </message>
    <message>
        <source>Undo</source>
        <translation>Deshacer</translation>
    </message>
    <message>
        <source>Redo</source>
        <translation>Rehacer</translation>
    </message>
    <message>
        <source>Select all</source>
        <translation>Seleccionar todo</translation>
    </message>
    <message>
        <source>Paste and match style</source>
        <translation>Pegar sin formato</translation>
    </message>
    <message>
        <source>Open link in new window</source>
        <translation>Abrir el enlace en otra ventana</translation>
    </message>
    <message>
        <source>Open link in new tab</source>
        <translation>Abrir el enlace en otra pestaña</translation>
    </message>
    <message>
        <source>Copy link address</source>
        <translation>Copiar la dirección del enlace</translation>
    </message>
    <message>
        <source>Save link</source>
        <translation>Guardar el enlace</translation>
    </message>
    <message>
        <source>Copy image</source>
        <translation>Copiar la imagen</translation>
    </message>
    <message>
        <source>Copy image address</source>
        <translation>Copiar la dirección de la imagen</translation>
    </message>
    <message>
        <source>Save image</source>
        <translation>Guardar la imagen</translation>
    </message>
    <message>
        <source>Copy media address</source>
        <translation>Copiar la dirección del vídeo o audio</translation>
    </message>
    <message>
        <source>Show controls</source>
        <translation>Mostrar los controles</translation>
    </message>
    <message>
        <source>Loop</source>
        <translation>Repetir</translation>
    </message>
    <message>
        <source>Save media</source>
        <translation>Guardar el vídeo o audio</translation>
    </message>
    <message>
        <source>Inspect</source>
        <translation>Inspeccionar</translation>
    </message>
    <message>
        <source>Exit full screen</source>
        <translation>Salir de la pantalla completa</translation>
    </message>
    <message>
        <source>Save page</source>
        <translation>Guardar la página</translation>
    </message>
    <message>
        <source>View page source</source>
        <translation>Ver el código fuente</translation>
    </message>
</context>
<context>
    <name>QWebEnginePage</name>
    <message>
        <source>Stop</source>
        <translation>Detener</translation>
    </message>
    <message>
        <source>Reload and Bypass Cache</source>
        <translation>Recargar sin usar la caché</translation>
    </message>
    <message>
        <source>Select folder to upload</source>
        <translation>Elija la carpeta que se enviará</translation>
    </message>
    <message>
        <source>Are you sure you want to leave this page? Changes that you made may not be saved.</source>
        <translation>¿Quiere salir de esta página? Puede que los cambios no se guarden.</translation>
    </message>
</context>
</TS>
