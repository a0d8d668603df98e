<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCAvisoTablas</name>
    <message>
        <source>No se encuentra la tabla %1.</source>
        <translation>The table %1 cannot be found.</translation>
    </message>
</context>
<context>
    <name>VCFormulario</name>
    <message>
        <source>Error. Formulario incluido dentro de si mismo</source>
        <translation>Error. The form contains itself</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
</context>
<context>
    <name>VCMapDisenoEditView</name>
    <message>
        <source>Maquetar</source>
        <translation>Arrange</translation>
    </message>
    <message>
        <source>Nuevo control</source>
        <translation>New control</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Alinea izquierda</source>
        <translation>Align left</translation>
    </message>
    <message>
        <source>Alinea derecha</source>
        <translation>Align right</translation>
    </message>
    <message>
        <source>Alinea arriba</source>
        <translation>Align top</translation>
    </message>
    <message>
        <source>Alinea abajo</source>
        <translation>Align bottom</translation>
    </message>
    <message>
        <source>Reparto horizontal</source>
        <translation>Distribute horizontally</translation>
    </message>
    <message>
        <source>Reparto vertical</source>
        <translation>Distribute vertically</translation>
    </message>
    <message>
        <source>Adjuntar horizontal</source>
        <translation>Attach horizontally</translation>
    </message>
    <message>
        <source>Adjuntar vertical</source>
        <translation>Attach vertically</translation>
    </message>
    <message>
        <source>Centrar horizontal</source>
        <translation>Centre horizontally</translation>
    </message>
    <message>
        <source>Centrar vertical</source>
        <translation>Centre vertically</translation>
    </message>
    <message>
        <source>Mismo ancho</source>
        <translation>Same width</translation>
    </message>
    <message>
        <source>Mismo alto</source>
        <translation>Same height</translation>
    </message>
    <message>
        <source>Mismo tamaño</source>
        <translation>Same size</translation>
    </message>
    <message>
        <source>Cuadrícula</source>
        <translation>Grid</translation>
    </message>
    <message>
        <source>Mostrar dimensiones controles</source>
        <translation>Show bounds of controls</translation>
    </message>
</context>
<context>
    <name>VCMapFormularioEditView</name>
    <message>
        <source>Aplicar layouts</source>
        <translation>Apply layouts</translation>
    </message>
    <message>
        <source>Ctrl+Return</source>
        <translation>Ctrl+Return</translation>
    </message>
    <message>
        <source>Previsualizar</source>
        <translation>Preview</translation>
    </message>
    <message>
        <source>End</source>
        <translation>End</translation>
    </message>
    <message>
        <source> (%1)</source>
        <translation> (%1)</translation>
    </message>
    <message>
        <source>&amp;Visualización</source>
        <translation>D&amp;isplay</translation>
    </message>
    <message>
        <source>&amp;Edición</source>
        <translation>E&amp;diting</translation>
    </message>
    <message>
        <source>E&amp;ntrada</source>
        <translation>I&amp;nput</translation>
    </message>
    <message>
        <source>&amp;Contenedores</source>
        <translation>&amp;Containers</translation>
    </message>
    <message>
        <source>&amp;Layouts</source>
        <translation>&amp;Layouts</translation>
    </message>
    <message>
        <source>Widgets &amp;JavaScript</source>
        <translation>&amp;JavaScript widgets</translation>
    </message>
    <message>
        <source>Controles SVG</source>
        <translation>SVG controls</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioControlesPage</name>
    <message>
        <source>Botones</source>
        <translation>Buttons</translation>
    </message>
    <message>
        <source>Bloque %1</source>
        <translation>Block %1</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioFinPage</name>
    <message>
        <source>Pulse finalizar para crear el formulario:</source>
        <translation>Press Finish to create the form:</translation>
    </message>
    <message>
        <source>Nombre del formulario:</source>
        <translation>Name of the form:</translation>
    </message>
    <message>
        <source>Tabla:</source>
        <translation>Table:</translation>
    </message>
    <message>
        <source>Plantilla:</source>
        <translation>Template:</translation>
    </message>
    <message>
        <source>Posición botones:</source>
        <translation>Position of the buttons:</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioInicioPage</name>
    <message>
        <source>Generar layouts</source>
        <translation>Generate layouts</translation>
    </message>
    <message>
        <source>Bloque de botones</source>
        <translation>Block of buttons</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.None</translation>
    </message>
    <message>
        <source>Tabla:</source>
        <translation>Table:</translation>
    </message>
    <message>
        <source>Nombre (requerido):</source>
        <translation>Name (required):</translation>
    </message>
    <message>
        <source>Botones</source>
        <translation>Buttons</translation>
    </message>
    <message>
        <source>Posición:</source>
        <translation>Position:</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizard</name>
    <message>
        <source>Vacía</source>
        <translation>Empty</translation>
    </message>
    <message>
        <source>1 bloque</source>
        <translation>1 block</translation>
    </message>
    <message>
        <source>2 vert.</source>
        <translation>2 vert.</translation>
    </message>
    <message>
        <source>2 horiz.</source>
        <translation>2 horiz.</translation>
    </message>
    <message>
        <source>2 horiz. + 1</source>
        <translation>2 horiz. + 1</translation>
    </message>
    <message>
        <source>1 + 2 horiz.</source>
        <translation>1 + 2 horiz.</translation>
    </message>
    <message>
        <source>2 vert. + 1</source>
        <translation>2 vert. + 1</translation>
    </message>
    <message>
        <source>1 + 2 vert.</source>
        <translation>1 + 2 vert.</translation>
    </message>
    <message>
        <source>Etiqueta encima de edición</source>
        <translation>Label above the edit</translation>
    </message>
    <message>
        <source>Etiq. al lado edición alin. derecha</source>
        <translation>Label beside the edit, right-aligned</translation>
    </message>
    <message>
        <source>Etiq. al lado edición alin. izquierda</source>
        <translation>Label beside the edit, left-aligned</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>Bottom</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>Right</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Arriba</source>
        <translation>Top</translation>
    </message>
    <message>
        <source>Nombre campo+Nombre maestro</source>
        <translation>Field name+Master name</translation>
    </message>
    <message>
        <source>Nombre campo+Id+Nombre maestro</source>
        <translation>Field name+Id+Master name</translation>
    </message>
    <message>
        <source>Nombre campo+Id</source>
        <translation>Field name+Id</translation>
    </message>
    <message>
        <source>Nombre campo+Nombre tabla estatica</source>
        <translation>Field name+Static table name</translation>
    </message>
    <message>
        <source>Nombre campo+Icono tabla estatica</source>
        <translation>Field name+Static table icon</translation>
    </message>
    <message>
        <source>+</source>
        <translation>+</translation>
    </message>
    <message>
        <source>Asistente de nuevo formulario</source>
        <translation>New form wizard</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizardBloque</name>
    <message>
        <source>Campos y controles</source>
        <translation>Fields and controls</translation>
    </message>
    <message>
        <source>Campo</source>
        <translation>Field</translation>
    </message>
    <message>
        <source>Controles</source>
        <translation>Controls</translation>
    </message>
    <message>
        <source>Estirar controles</source>
        <translation>Stretch controls</translation>
    </message>
    <message>
        <source>Distribución</source>
        <translation>Arrangement</translation>
    </message>
    <message>
        <source>Añadir campo</source>
        <translation>Add field</translation>
    </message>
    <message>
        <source>Añadir toda la tabla</source>
        <translation>Add the whole table</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizardBloqueBotones</name>
    <message>
        <source>Botones</source>
        <translation>Buttons</translation>
    </message>
    <message>
        <source>Comando</source>
        <translation>Command</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Añadir botón</source>
        <translation>Add button</translation>
    </message>
    <message>
        <source>Alineación vertical:</source>
        <translation>Vertical alignment:</translation>
    </message>
    <message>
        <source>Alineación horizontal:</source>
        <translation>Horizontal alignment:</translation>
    </message>
    <message>
        <source>Sin especificar</source>
        <translation>Unspecified</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizardLista</name>
    <message>
        <source>Borrar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Subir</source>
        <translation>Move up</translation>
    </message>
    <message>
        <source>Bajar</source>
        <translation>Move down</translation>
    </message>
</context>
<context>
    <name>VCSeccionInforme</name>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
</context>
<context>
    <name>VCSplitterInforme</name>
    <message>
        <source>Redimensionar %1</source>
        <translation>Resize %1</translation>
    </message>
</context>
<context>
    <name>VCTrackerContenedor</name>
    <message>
        <source>Redimensionar %1</source>
        <translation>Resize %1</translation>
    </message>
</context>
<context>
    <name>VCWidgetTrackerGestor</name>
    <message>
        <source>Mover</source>
        <translation>Move</translation>
    </message>
    <message>
        <source>Redimensionar</source>
        <translation>Resize</translation>
    </message>
    <message>
        <source>Alinear</source>
        <translation>Align</translation>
    </message>
    <message>
        <source>Adjuntar</source>
        <translation>Attach</translation>
    </message>
    <message>
        <source>Repartir</source>
        <translation>Distribute</translation>
    </message>
    <message>
        <source>Centrar</source>
        <translation>Centre</translation>
    </message>
    <message>
        <source>Ajustar tamaño a contenido</source>
        <translation>Fit size to content</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
</context>
</TS>
