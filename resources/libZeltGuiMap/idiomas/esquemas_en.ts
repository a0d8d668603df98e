<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCEsquemaScene</name>
    <message>
        <source>%1 de un %2</source>
        <translation>%1 of a %2</translation>
    </message>
    <message>
        <source>Enlace cancelado</source>
        <translation>Link cancelled</translation>
    </message>
    <message>
        <source>Ha de soltar sobre un nodo tabla</source>
        <translation>Drop it on a table node</translation>
    </message>
    <message>
        <source>¿Confirma el auto-enlace de %1?</source>
        <translation>Link %1 to itself?</translation>
    </message>
    <message>
        <source>Enlace entre tablas</source>
        <translation>Link between tables</translation>
    </message>
    <message>
        <source>El proyecto de la tabla %1 no está bloqueado</source>
        <translation>The project of the table %1 is not locked</translation>
    </message>
    <message>
        <source>%1 no es una tabla maestra</source>
        <translation>%1 is not a master table</translation>
    </message>
    <message>
        <source>El proyecto de %1 no hereda el de %2</source>
        <translation>The project of %1 does not inherit that of %2</translation>
    </message>
</context>
<context>
    <name>VCMapEsquemaEditView</name>
    <message>
        <source>Mover</source>
        <translation>Move</translation>
    </message>
    <message>
        <source>Edición de tablas</source>
        <translation>Editing tables</translation>
    </message>
    <message>
        <source>Crear tabla</source>
        <translation>Create table</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Mano</source>
        <translation>Hand</translation>
    </message>
    <message>
        <source>Crear enlace plural</source>
        <translation>Create detail link</translation>
    </message>
    <message>
        <source>Crear enlace singular</source>
        <translation>Create single-record link</translation>
    </message>
    <message>
        <source>Puntero ratón: %1</source>
        <translation>Mouse pointer: %1</translation>
    </message>
    <message>
        <source>Esquemas</source>
        <translation>Diagrams</translation>
    </message>
    <message>
        <source>Eliminar item</source>
        <translation>Delete item</translation>
    </message>
    <message>
        <source>Levantar al frente</source>
        <translation>Bring to front</translation>
    </message>
    <message>
        <source>Home</source>
        <translation>Home</translation>
    </message>
    <message>
        <source>Hundir al fondo</source>
        <translation>Send to back</translation>
    </message>
    <message>
        <source>End</source>
        <translation>End</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>Bold</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>Underline</translation>
    </message>
    <message>
        <source>Itálica</source>
        <translation>Italic</translation>
    </message>
    <message>
        <source>Color fuente</source>
        <translation>Font colour</translation>
    </message>
    <message>
        <source>Color fondo</source>
        <translation>Background colour</translation>
    </message>
    <message>
        <source>Aplicar efectos al imprimir</source>
        <translation>Apply effects when printing</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>Print to file</translation>
    </message>
    <message>
        <source>Modificar fuente</source>
        <translation>Change font</translation>
    </message>
    <message>
        <source>No se ha podido imprimir el esquema</source>
        <translation>The diagram could not be printed</translation>
    </message>
    <message>
        <source>No se ha podido escribir %1: %2</source>
        <translation>%1 could not be written: %2</translation>
    </message>
    <message>
        <source>Ficheros de impresión (*.pdf *.ps)</source>
        <translation>Print files (*.pdf *.ps)</translation>
    </message>
    <message>
        <source>Añadir nodo tabla</source>
        <translation>Add table node</translation>
    </message>
    <message>
        <source>Añadir dibujo</source>
        <translation>Add picture</translation>
    </message>
    <message>
        <source>Añadir imagen svg</source>
        <translation>Add SVG image</translation>
    </message>
    <message>
        <source>Añadir proceso</source>
        <translation>Add process</translation>
    </message>
    <message>
        <source>Añadir texto</source>
        <translation>Add text</translation>
    </message>
</context>
<context>
    <name>VCNuevaTablaWizard</name>
    <message>
        <source>Alfabético</source>
        <translation>Alphabetical</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Observaciones</source>
        <translation>Remarks</translation>
    </message>
    <message>
        <source>Foto</source>
        <translation>Photo</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Telephone</translation>
    </message>
    <message>
        <source>Índice alfabético</source>
        <translation>Alphabetical index</translation>
    </message>
    <message>
        <source>Índice de palabras</source>
        <translation>Index of words</translation>
    </message>
    <message>
        <source>Índice de trozos de palabras</source>
        <translation>Index of parts of words</translation>
    </message>
    <message>
        <source>Nombre plural:</source>
        <translation>Plural name:</translation>
    </message>
    <message>
        <source>Nombre singular:</source>
        <translation>Singular name:</translation>
    </message>
    <message>
        <source>Tipo de tabla:</source>
        <translation>Kind of table:</translation>
    </message>
    <message>
        <source>Maestro normal con clave numérica</source>
        <translation>Ordinary master with a numeric key</translation>
    </message>
    <message>
        <source>Submaestro</source>
        <translation>Submaster</translation>
    </message>
    <message>
        <source>Maestro con clave arbolada</source>
        <translation>Master with a tree key</translation>
    </message>
    <message>
        <source>Histórico</source>
        <translation>History</translation>
    </message>
    <message>
        <source>Maestro de extensión</source>
        <translation>Extension master</translation>
    </message>
    <message>
        <source>Tabla de datos padre:</source>
        <translation>Parent data table:</translation>
    </message>
    <message>
        <source>Longitud / Rango</source>
        <translation>Length / Range</translation>
    </message>
    <message>
        <source>&amp;Numeración automática</source>
        <translation>Automatic &amp;numbering</translation>
    </message>
    <message>
        <source>1 bytes - 255</source>
        <translation>1 byte - 255</translation>
    </message>
    <message>
        <source>2 bytes - 65.535</source>
        <translation>2 bytes - 65,535</translation>
    </message>
    <message>
        <source>3 bytes - 16,7 millones</source>
        <translation>3 bytes - 16.7 million</translation>
    </message>
    <message>
        <source>4 bytes - 4.000 millones</source>
        <translation>4 bytes - 4,000 million</translation>
    </message>
    <message>
        <source>2 bytes - 1 a 3 caracteres</source>
        <translation>2 bytes - 1 to 3 characters</translation>
    </message>
    <message>
        <source>4 bytes - 1 a 6</source>
        <translation>4 bytes - 1 to 6</translation>
    </message>
    <message>
        <source>6 bytes - 1 a 9</source>
        <translation>6 bytes - 1 to 9</translation>
    </message>
    <message>
        <source>8 bytes - 1 a 12</source>
        <translation>8 bytes - 1 to 12</translation>
    </message>
    <message>
        <source>Otros índices</source>
        <translation>Other indexes</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Palabras</source>
        <translation>Words</translation>
    </message>
    <message>
        <source>Trozos de palabras</source>
        <translation>Parts of words</translation>
    </message>
    <message>
        <source>Datos de la descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Campos a crear</source>
        <translation>Fields to create</translation>
    </message>
    <message>
        <source>Índice</source>
        <translation>Index</translation>
    </message>
    <message>
        <source>Tablas maestras:</source>
        <translation>Master tables:</translation>
    </message>
    <message>
        <source>Pulse finalizar para crear la tabla:</source>
        <translation>Press Finish to create the table:</translation>
    </message>
    <message>
        <source>Asistente de nueva tabla</source>
        <translation>New table wizard</translation>
    </message>
    <message>
        <source>Datos de la clave</source>
        <translation>Key</translation>
    </message>
    <message>
        <source>Nombre del campo:</source>
        <translation>Field name:</translation>
    </message>
    <message>
        <source>Nombre del indice:</source>
        <translation>Index name:</translation>
    </message>
    <message>
        <source>Código</source>
        <translation>Code</translation>
    </message>
</context>
</TS>
