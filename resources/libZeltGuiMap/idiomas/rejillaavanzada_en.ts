<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>GridKit::Grid</name>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Ajustar anchos</source>
        <translation>Best fit</translation>
    </message>
    <message>
        <source>SUM</source>
        <translation>SUM</translation>
    </message>
    <message>
        <source>MIN</source>
        <translation>MIN</translation>
    </message>
    <message>
        <source>MAX</source>
        <translation>MAX</translation>
    </message>
    <message>
        <source>AVG</source>
        <translation>AVG</translation>
    </message>
    <message>
        <source>Orden &amp;ascendente</source>
        <translation>Sort &amp;ascending</translation>
    </message>
    <message>
        <source>Orden &amp;descendente</source>
        <translation>Sort &amp;descending</translation>
    </message>
    <message>
        <source>Sin &amp;ordenar</source>
        <translation>&amp;Unsorted</translation>
    </message>
    <message>
        <source>A&amp;grupar por esta columna</source>
        <translation>&amp;Group by this column</translation>
    </message>
    <message>
        <source>Oc&amp;ultar esta columna</source>
        <translation>&amp;Hide this column</translation>
    </message>
    <message>
        <source>&amp;Columnas</source>
        <translation>&amp;Columns</translation>
    </message>
    <message>
        <source>Filtrar por este &amp;valor</source>
        <translation>Filter by this &amp;value</translation>
    </message>
    <message>
        <source>&amp;Filtrar</source>
        <translation>&amp;Filter</translation>
    </message>
    <message>
        <source>Igual a</source>
        <translation>Equal to</translation>
    </message>
    <message>
        <source>Distinto de</source>
        <translation>Not equal to</translation>
    </message>
    <message>
        <source>Contiene</source>
        <translation>Contains</translation>
    </message>
    <message>
        <source>Empieza por</source>
        <translation>Begins with</translation>
    </message>
    <message>
        <source>Menor que</source>
        <translation>Less than</translation>
    </message>
    <message>
        <source>Mayor que</source>
        <translation>Greater than</translation>
    </message>
    <message>
        <source>Vacío</source>
        <translation>Empty</translation>
    </message>
    <message>
        <source>&amp;Quitar el filtro</source>
        <translation>&amp;Remove the filter</translation>
    </message>
    <message>
        <source>Filtrar por %1</source>
        <translation>Filter by %1</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>Sum</translation>
    </message>
    <message>
        <source>Mínimo</source>
        <translation>Minimum</translation>
    </message>
    <message>
        <source>Máximo</source>
        <translation>Maximum</translation>
    </message>
    <message>
        <source>Número de fichas</source>
        <translation>Number of records</translation>
    </message>
    <message>
        <source>Media</source>
        <translation>Average</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>&amp;Total de esta columna</source>
        <translation>&amp;Total of this column</translation>
    </message>
    <message>
        <source>&amp;Panel de grupos</source>
        <translation>Groups &amp;panel</translation>
    </message>
    <message>
        <source>&amp;Línea de totales</source>
        <translation>Totals &amp;line</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>Yes</translation>
    </message>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Arrastre aquí el título de una columna para agrupar por ella</source>
        <translation>Drag a column&apos;s title here to group by it</translation>
    </message>
    <message>
        <source>(vacío)</source>
        <translation>(empty)</translation>
    </message>
</context>
<context>
    <name>VCMapTitanGridEditView</name>
    <message>
        <source>Ajustar tamaño</source>
        <translation>Fit size</translation>
    </message>
    <message>
        <source>Agrupar %1</source>
        <translation>Group %1</translation>
    </message>
    <message>
        <source>Redimensionar ancho columnas %1</source>
        <translation>Resize the columns of %1</translation>
    </message>
</context>
</TS>
