<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>%1:	%2</source>
        <translation>%1:	%2</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Error de comunicación con %1. Operación: %2</source>
        <translation>Error communicating with %1. Operation: %2</translation>
    </message>
</context>
<context>
    <name>VCContenedorMapObjetos</name>
    <message>
        <source>Hay %1 %2: no se pueden guardar más de 65535</source>
        <translation>There are %1 %2: no more than 65535 can be saved</translation>
    </message>
</context>
<context>
    <name>VCEnumList</name>
    <message>
        <source>.Ninguno</source>
        <translation>.None</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.None</translation>
    </message>
</context>
<context>
    <name>VCGestorMensajes</name>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Error cargando mensajes del servidor. Tamaño excesivo, no se han descargado todos.</source>
        <translation>Error loading the messages of the server. They are too large and not all have been downloaded.</translation>
    </message>
</context>
<context>
    <name>VCGestorPaletas</name>
    <message>
        <source>Texto ventana</source>
        <translation>Window text</translation>
    </message>
    <message>
        <source>Boton</source>
        <translation>Button</translation>
    </message>
    <message>
        <source>Luz</source>
        <translation>Light</translation>
    </message>
    <message>
        <source>Media luz</source>
        <translation>Midlight</translation>
    </message>
    <message>
        <source>Oscuro</source>
        <translation>Dark</translation>
    </message>
    <message>
        <source>Medio</source>
        <translation>Mid</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Texto brillante</source>
        <translation>Bright text</translation>
    </message>
    <message>
        <source>Texto boton</source>
        <translation>Button text</translation>
    </message>
    <message>
        <source>Base</source>
        <translation>Base</translation>
    </message>
    <message>
        <source>Ventana</source>
        <translation>Window</translation>
    </message>
    <message>
        <source>Sombra</source>
        <translation>Shadow</translation>
    </message>
    <message>
        <source>Resaltado</source>
        <translation>Highlight</translation>
    </message>
    <message>
        <source>Texto resaltado</source>
        <translation>Highlighted text</translation>
    </message>
    <message>
        <source>Enlace</source>
        <translation>Link</translation>
    </message>
    <message>
        <source>Enlace visitado</source>
        <translation>Visited link</translation>
    </message>
    <message>
        <source>Base alternativo</source>
        <translation>Alternate base</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Base tooltip</source>
        <translation>Tooltip base</translation>
    </message>
    <message>
        <source>Texto tooltip</source>
        <translation>Tooltip text</translation>
    </message>
    <message>
        <source>%1%2%3</source>
        <translation>%1%2%3</translation>
    </message>
</context>
<context>
    <name>VCImagen</name>
    <message>
        <source>Monocromo (1bpp)</source>
        <translation>Black and white (1bpp)</translation>
    </message>
    <message>
        <source>Paleta personalizada (8bpp)</source>
        <translation>Own palette (8bpp)</translation>
    </message>
    <message>
        <source>RGB (32bpp)</source>
        <translation>RGB (32bpp)</translation>
    </message>
    <message>
        <source>RGB con transparencia (32bpp)</source>
        <translation>RGB with transparency (32bpp)</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Images</translation>
    </message>
</context>
<context>
    <name>VCMapObjeto</name>
    <message>
        <source>Privado</source>
        <translation>Private</translation>
    </message>
    <message>
        <source>Heredable</source>
        <translation>Inheritable</translation>
    </message>
    <message>
        <source>Arrastrable para copiar</source>
        <translation>Can be dragged to copy</translation>
    </message>
    <message>
        <source>Arrastrable para mover</source>
        <translation>Can be dragged to move</translation>
    </message>
    <message>
        <source>Ejecutable en remoto</source>
        <translation>Can run remotely</translation>
    </message>
    <message>
        <source>Accesible web</source>
        <translation>Accessible from the web</translation>
    </message>
    <message>
        <source>Bloqueo duro</source>
        <translation>Hard lock</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>Simple-click dispara</source>
        <translation>A single click triggers</translation>
    </message>
    <message>
        <source>Debug: punto interrupción</source>
        <translation>Debug: breakpoint</translation>
    </message>
    <message>
        <source>Solo una rama abierta</source>
        <translation>Only one branch open</translation>
    </message>
    <message>
        <source>Sin barra de título (solo diálogos)</source>
        <translation>Without title bar (dialogs only)</translation>
    </message>
    <message>
        <source>Sin menú de sistema</source>
        <translation>Without system menu</translation>
    </message>
    <message>
        <source>Sin botón minimizar</source>
        <translation>Without minimise button</translation>
    </message>
    <message>
        <source>Sin botón maximizar</source>
        <translation>Without maximise button</translation>
    </message>
    <message>
        <source>Sin botón cerrar</source>
        <translation>Without close button</translation>
    </message>
    <message>
        <source>Retardo señal valueChanged</source>
        <translation>Delay of the valueChanged signal</translation>
    </message>
    <message>
        <source>El proyecto %1 no tiene %2 %3</source>
        <translation>The project %1 has no %2 %3</translation>
    </message>
    <message>
        <source>%1 inexistente</source>
        <translation>%1 does not exist</translation>
    </message>
    <message>
        <source>%1
Parte nº %2 inexistente: %3</source>
        <translation>%1
Part %2 does not exist: %3</translation>
    </message>
    <message>
        <source>%1 %2 no heredado</source>
        <translation>%1 %2 is not inherited</translation>
    </message>
    <message>
        <source>%1 inexistente: %2</source>
        <translation>%1 does not exist: %2</translation>
    </message>
    <message>
        <source>sin tabla</source>
        <translation>without table</translation>
    </message>
    <message>
        <source>Tabla inexistente: %2</source>
        <translation>The table does not exist: %2</translation>
    </message>
    <message>
        <source>Sin objeto</source>
        <translation>No object</translation>
    </message>
    <message>
        <source>Nº %1 / %2</source>
        <translation>No. %1 / %2</translation>
    </message>
    <message>
        <source>inexistente</source>
        <translation>does not exist</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>El campo interviene en esta fórmula o en la de uno de los campos que intervienen (recursivo)</source>
        <translation>The field takes part in this formula or in that of one of its fields (recursive)</translation>
    </message>
    <message>
        <source>Ninguna</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Las %1 primeras partes han de ser de la misma longitud</source>
        <translation>The first %1 parts must have the same length</translation>
    </message>
    <message>
        <source>Tabla inexistente %1</source>
        <translation>The table %1 does not exist</translation>
    </message>
    <message>
        <source>El campo ha de apuntar a la tabla %1</source>
        <translation>The field must point to the table %1</translation>
    </message>
    <message>
        <source>la tabla del subformulario no es la adecuada</source>
        <translation>the table of the subform does not fit</translation>
    </message>
    <message>
        <source>No pertenece a la misma tabla que la búsqueda</source>
        <translation>It does not belong to the table of the search</translation>
    </message>
    <message>
        <source>No pertenece a la misma tabla que la lupa</source>
        <translation>It does not belong to the table of the filter</translation>
    </message>
    <message>
        <source>No pertenece a la misma tabla que el localizador</source>
        <translation>It does not belong to the table of the locator</translation>
    </message>
    <message>
        <source>La señal Contents Changed del control Visor HTML está obsoleta</source>
        <translation>The Contents Changed signal of the HTML viewer is obsolete</translation>
    </message>
    <message>
        <source>El grupo de comandos APIKOR está obsoleto aunque todavía operativo.</source>
        <translation>The APIKOR group of commands is obsolete, though it still works.</translation>
    </message>
    <message>
        <source>El grupo de comandos Scripts está obsoleto aunque todavía operativo.</source>
        <translation>The Scripts group of commands is obsolete, though it still works.</translation>
    </message>
    <message>
        <source>El comando en stock para acciones Página web con inspector está obsoleto</source>
        <translation>The stock action Web page with inspector is obsolete</translation>
    </message>
    <message>
        <source>Identificador</source>
        <translation>Identifier</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Comentarios</source>
        <translation>Comments</translation>
    </message>
    <message>
        <source>Tabla asociada</source>
        <translation>Associated table</translation>
    </message>
    <message>
        <source>No puede usarse con este origen: %1</source>
        <translation>Can&apos;t be used with this source: %1</translation>
    </message>
</context>
<context>
    <name>VCFont</name>
    <message>
        <source>, negrita</source>
        <translation>, bold</translation>
    </message>
    <message>
        <source>, cursiva</source>
        <translation>, italic</translation>
    </message>
    <message>
        <source>, tachado</source>
        <translation>, struck out</translation>
    </message>
    <message>
        <source>, subrayado</source>
        <translation>, underlined</translation>
    </message>
    <message>
        <source>Sistema%1%2</source>
        <translation>System%1%2</translation>
    </message>
</context>
</TS>
