<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCMapColumnasEditView</name>
    <message>
        <source>Rejillas</source>
        <translation>Grids</translation>
    </message>
    <message>
        <source>Mostrar las propiedades de la rejilla</source>
        <translation>Show the grid&apos;s properties</translation>
    </message>
    <message>
        <source>Añadir columna</source>
        <translation>Add column</translation>
    </message>
    <message>
        <source>Insertar columna</source>
        <translation>Insert column</translation>
    </message>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Borrar columna</source>
        <translation>Delete column</translation>
    </message>
    <message>
        <source>Mover a la izquierda</source>
        <translation>Move left</translation>
    </message>
    <message>
        <source>Alt+Left</source>
        <translation>Alt+Left</translation>
    </message>
    <message>
        <source>Mover a la derecha</source>
        <translation>Move right</translation>
    </message>
    <message>
        <source>Alt+Right</source>
        <translation>Alt+Right</translation>
    </message>
</context>
<context>
    <name>VCMapLanzadoresActionEditor</name>
    <message>
        <source>Añadir</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Subir</source>
        <translation>Move up</translation>
    </message>
    <message>
        <source>Bajar</source>
        <translation>Move down</translation>
    </message>
    <message>
        <source>Acciones disponibles</source>
        <translation>Available actions</translation>
    </message>
    <message>
        <source>Acciones seleccionadas</source>
        <translation>Selected actions</translation>
    </message>
    <message>
        <source>Separador</source>
        <translation>Separator</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoEditView</name>
    <message>
        <source>Esta seguro de eliminar el objeto %1: %2</source>
        <translation>Are you sure you want to delete the object %1: %2?</translation>
    </message>
</context>
<context>
    <name>VCMapRejillaEditView</name>
    <message>
        <source>Mostrar/Ocultar cambiar alto de filas</source>
        <translation>Show/hide the row height handles</translation>
    </message>
    <message>
        <source>Alto de título</source>
        <translation>Title height</translation>
    </message>
    <message>
        <source>Ancho de título</source>
        <translation>Title width</translation>
    </message>
    <message>
        <source>Ancho de contenido</source>
        <translation>Content width</translation>
    </message>
    <message>
        <source>Redimensionar ancho %1</source>
        <translation>Resize width of %1</translation>
    </message>
    <message>
        <source>Redimensionar alto %1</source>
        <translation>Resize height of %1</translation>
    </message>
</context>
<context>
    <name>VCMapSvgEditView</name>
    <message>
        <source>Svg</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Importar imagen svg</source>
        <translation>Import SVG image</translation>
    </message>
    <message>
        <source>Exportar imagen svg</source>
        <translation>Export SVG image</translation>
    </message>
    <message>
        <source>Imágenes SVG (*.svg)</source>
        <translation>SVG images (*.svg)</translation>
    </message>
    <message>
        <source>No se ha podido leer %1: %2</source>
        <translation>%1 could not be read: %2</translation>
    </message>
    <message>
        <source>No se ha podido escribir %1: %2</source>
        <translation>%1 could not be written: %2</translation>
    </message>
</context>
<context>
    <name>VCMapTuboEditView</name>
    <message>
        <source>Tubos de lista</source>
        <translation>List pipes</translation>
    </message>
    <message>
        <source>Tubos de ficha</source>
        <translation>Record pipes</translation>
    </message>
    <message>
        <source>Nuevo capilar</source>
        <translation>New mapping</translation>
    </message>
    <message>
        <source>Borrar capilar</source>
        <translation>Delete mapping</translation>
    </message>
    <message>
        <source>Capilares automaticos</source>
        <translation>Automatic mappings</translation>
    </message>
    <message>
        <source>Capilares automáticos</source>
        <translation>Automatic mappings</translation>
    </message>
    <message>
        <source>Subir en la lista</source>
        <translation>Move up</translation>
    </message>
    <message>
        <source>Bajar en la lista</source>
        <translation>Move down</translation>
    </message>
    <message>
        <source>No existe la tabla asociada o la tabla de destino</source>
        <translation>The associated table or the target table does not exist</translation>
    </message>
</context>
<context>
    <name>VCNuevaRejillaCamposPage</name>
    <message>
        <source>Añadir</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Añadir todos</source>
        <translation>Add all</translation>
    </message>
    <message>
        <source>Quitar todos</source>
        <translation>Remove all</translation>
    </message>
    <message>
        <source>Subir</source>
        <translation>Move up</translation>
    </message>
    <message>
        <source>Bajar</source>
        <translation>Move down</translation>
    </message>
    <message>
        <source>Campos disponibles:</source>
        <translation>Available fields:</translation>
    </message>
</context>
<context>
    <name>VCNuevaRejillaWizard</name>
    <message>
        <source>Asistente de nueva rejilla</source>
        <translation>New grid wizard</translation>
    </message>
    <message>
        <source>Formularios</source>
        <translation>Forms</translation>
    </message>
    <message>
        <source>Tabla:</source>
        <translation>Table:</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>Name:</translation>
    </message>
    <message>
        <source>Alta:</source>
        <translation>Add:</translation>
    </message>
    <message>
        <source>Modificación:</source>
        <translation>Modify:</translation>
    </message>
    <message>
        <source>Baja:</source>
        <translation>Delete:</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.None</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores activos)</source>
        <translation>System palette (active colours)</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores deshabilitados)</source>
        <translation>System palette (disabled colours)</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores inactivos)</source>
        <translation>System palette (inactive colours)</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>Styles</translation>
    </message>
    <message>
        <source>Vista previa</source>
        <translation>Preview</translation>
    </message>
    <message>
        <source>Colores</source>
        <translation>Colours</translation>
    </message>
    <message>
        <source>Pulse finalizar para crear la rejilla:</source>
        <translation>Press Finish to create the grid:</translation>
    </message>
</context>
<context>
    <name>VCNuevoChartWizard</name>
    <message>
        <source>Asistente de nuevo gráfico</source>
        <translation>New chart wizard</translation>
    </message>
    <message>
        <source>Tipo de gráfico</source>
        <translation>Chart type</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.None</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>Table</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>Category</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>Value</translation>
    </message>
</context>
</TS>
