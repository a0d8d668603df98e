<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>ninguna</source>
        <translation>none</translation>
    </message>
    <message>
        <source>lapiz</source>
        <translation>pencil</translation>
    </message>
    <message>
        <source>pincel</source>
        <translation>brush</translation>
    </message>
    <message>
        <source>rellenar con color</source>
        <translation>fill with colour</translation>
    </message>
    <message>
        <source>goma de borrar</source>
        <translation>eraser</translation>
    </message>
    <message>
        <source>rectangulo</source>
        <translation>rectangle</translation>
    </message>
    <message>
        <source>importar imagen</source>
        <translation>import image</translation>
    </message>
    <message>
        <source>cambiar formato</source>
        <translation>change format</translation>
    </message>
    <message>
        <source>cambiar propiedades</source>
        <translation>change properties</translation>
    </message>
    <message>
        <source>espejo horizontal</source>
        <translation>mirror horizontally</translation>
    </message>
    <message>
        <source>espejo vertical</source>
        <translation>mirror vertically</translation>
    </message>
    <message>
        <source>girar 90 grados a la izquierda</source>
        <translation>rotate 90 degrees left</translation>
    </message>
    <message>
        <source>girar 90 grados a la derecha</source>
        <translation>rotate 90 degrees right</translation>
    </message>
    <message>
        <source>pegar imagen</source>
        <translation>paste image</translation>
    </message>
    <message>
        <source>cortar imagen</source>
        <translation>cut image</translation>
    </message>
</context>
<context>
    <name>VCDlgPropertyImage</name>
    <message>
        <source>Propiedades</source>
        <translation>Properties</translation>
    </message>
    <message>
        <source>Resolución: %1 x %2
Número de colores: %3</source>
        <translation>Resolution: %1 x %2
Number of colours: %3</translation>
    </message>
</context>
<context>
    <name>VCImageEditor</name>
    <message>
        <source>Herramientas</source>
        <translation>Tools</translation>
    </message>
    <message>
        <source>Lapiz</source>
        <translation>Pencil</translation>
    </message>
    <message>
        <source>Pincel</source>
        <translation>Brush</translation>
    </message>
    <message>
        <source>Rellenar con color</source>
        <translation>Fill with colour</translation>
    </message>
    <message>
        <source>Goma</source>
        <translation>Eraser</translation>
    </message>
    <message>
        <source>Seleccionar color</source>
        <translation>Pick colour</translation>
    </message>
    <message>
        <source>Rectangulo</source>
        <translation>Rectangle</translation>
    </message>
    <message>
        <source>Lupa</source>
        <translation>Magnifier</translation>
    </message>
    <message>
        <source>Color izquierdo</source>
        <translation>Left colour</translation>
    </message>
    <message>
        <source>Color derecho</source>
        <translation>Right colour</translation>
    </message>
    <message>
        <source>Dibujo</source>
        <translation>Picture</translation>
    </message>
    <message>
        <source>Importar imagen</source>
        <translation>Import image</translation>
    </message>
    <message>
        <source>Exportar imagen</source>
        <translation>Export image</translation>
    </message>
    <message>
        <source>Espejo horizontal</source>
        <translation>Mirror horizontally</translation>
    </message>
    <message>
        <source>Espejo vertical</source>
        <translation>Mirror vertically</translation>
    </message>
    <message>
        <source>Girar 90 izquierda</source>
        <translation>Rotate 90 left</translation>
    </message>
    <message>
        <source>Girar 90 &amp;derecha</source>
        <translation>Rotate 90 &amp;right</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>Properties</translation>
    </message>
    <message>
        <source>Ampliar zoom</source>
        <translation>Zoom in</translation>
    </message>
    <message>
        <source>Tamaño real</source>
        <translation>Actual size</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1 %</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>Reducir zoom</source>
        <translation>Zoom out</translation>
    </message>
    <message>
        <source>Rejilla</source>
        <translation>Grid</translation>
    </message>
    <message>
        <source>Cor&amp;tar</source>
        <translation>Cu&amp;t</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>&amp;Copy</translation>
    </message>
    <message>
        <source>&amp;Pegar</source>
        <translation>&amp;Paste</translation>
    </message>
    <message>
        <source>Mueve al portapapeles la selección</source>
        <translation>Moves the selection to the clipboard</translation>
    </message>
    <message>
        <source>Copia al portapapeles la selección</source>
        <translation>Copies the selection to the clipboard</translation>
    </message>
    <message>
        <source>Pega el contenido del portapapeles</source>
        <translation>Pastes the contents of the clipboard</translation>
    </message>
    <message>
        <source>No se ha podido importar la imagen</source>
        <translation>The image could not be imported</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Images</translation>
    </message>
    <message>
        <source>No se ha podido exportar la imagen</source>
        <translation>The image could not be exported</translation>
    </message>
    <message>
        <source>Color transparente</source>
        <translation>Transparent colour</translation>
    </message>
</context>
<context>
    <name>VCImageEditorCanvas</name>
    <message>
        <source>Atención</source>
        <translation>Attention</translation>
    </message>
    <message>
        <source>&amp;Aceptar</source>
        <translation>&amp;OK</translation>
    </message>
    <message>
        <source>El color especificado no pertenece a la paleta de colores de esta imagen</source>
        <translation>That colour is not in the palette of this image</translation>
    </message>
    <message>
        <source>No se ha podido crear una imagen de ese tamaño</source>
        <translation>An image of that size could not be created</translation>
    </message>
</context>
<context>
    <name>VCImageEditorDeshacer</name>
    <message>
        <source>Deshacer</source>
        <translation>Undo</translation>
    </message>
    <message>
        <source>Rehacer</source>
        <translation>Redo</translation>
    </message>
</context>
<context>
    <name>VCImageEditorDlg</name>
    <message>
        <source>Editor de imágenes</source>
        <translation>Image editor</translation>
    </message>
</context>
<context>
    <name>VCPropertyImageModel</name>
    <message>
        <source>Ancho</source>
        <translation>Width</translation>
    </message>
    <message>
        <source>Alto</source>
        <translation>Height</translation>
    </message>
    <message>
        <source>Colores</source>
        <translation>Colours</translation>
    </message>
    <message>
        <source>Formato</source>
        <translation>Format</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>Size</translation>
    </message>
</context>
<context>
    <name>VImageEdit</name>
    <message>
        <source>Estirar / Encoger</source>
        <translation>Stretch / Shrink</translation>
    </message>
    <message>
        <source>Proporcionar sin ampliar</source>
        <translation>Fit without enlarging</translation>
    </message>
    <message>
        <source>Proporcionar</source>
        <translation>Fit</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>Tile</translation>
    </message>
    <message>
        <source>Tamaño original centrado</source>
        <translation>Original size, centred</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>Cut</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Pegar</source>
        <translation>Paste</translation>
    </message>
    <message>
        <source>Editar imagen</source>
        <translation>Edit image</translation>
    </message>
    <message>
        <source>Activar cámara</source>
        <translation>Start camera</translation>
    </message>
    <message>
        <source>Hacer foto</source>
        <translation>Take photo</translation>
    </message>
    <message>
        <source>Salir del modo cámara</source>
        <translation>Leave camera mode</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Manual</source>
        <translation>Manual</translation>
    </message>
    <message>
        <source>Retrato</source>
        <translation>Portrait</translation>
    </message>
    <message>
        <source>Noche</source>
        <translation>Night</translation>
    </message>
    <message>
        <source>Luz de fondo</source>
        <translation>Backlight</translation>
    </message>
    <message>
        <source>Punto de mira</source>
        <translation>Spotlight</translation>
    </message>
    <message>
        <source>Deportes</source>
        <translation>Sports</translation>
    </message>
    <message>
        <source>Nieve</source>
        <translation>Snow</translation>
    </message>
    <message>
        <source>Playa</source>
        <translation>Beach</translation>
    </message>
    <message>
        <source>Grande</source>
        <translation>Large</translation>
    </message>
    <message>
        <source>Pequeña</source>
        <translation>Small</translation>
    </message>
    <message>
        <source>Modo del fabricante</source>
        <translation>Vendor mode</translation>
    </message>
    <message>
        <source>Exposición</source>
        <translation>Exposure</translation>
    </message>
    <message>
        <source>Compensación de la exposición</source>
        <translation>Exposure compensation</translation>
    </message>
    <message>
        <source>Off</source>
        <translation>Off</translation>
    </message>
    <message>
        <source>On</source>
        <translation>On</translation>
    </message>
    <message>
        <source>Red Eye Reduction</source>
        <translation>Red Eye Reduction</translation>
    </message>
    <message>
        <source>Fill</source>
        <translation>Fill</translation>
    </message>
    <message>
        <source>Torch</source>
        <translation>Torch</translation>
    </message>
    <message>
        <source>Video Light</source>
        <translation>Video Light</translation>
    </message>
    <message>
        <source>Slow Sync Front Curtain</source>
        <translation>Slow Sync Front Curtain</translation>
    </message>
    <message>
        <source>Slow Sync Rear Curtain</source>
        <translation>Slow Sync Rear Curtain</translation>
    </message>
    <message>
        <source>Flash</source>
        <translation>Flash</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Foto no guardada</source>
        <translation>Photo not saved</translation>
    </message>
</context>
</TS>
