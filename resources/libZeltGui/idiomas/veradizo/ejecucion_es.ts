<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="en">
<context>
    <name>VERadizo</name>
    <message>
        <source>Report is running (page %1)...</source>
        <translation>Ejecutando el informe (página %1)...</translation>
    </message>
    <message>
        <source>Opening data source: %1</source>
        <translation>Abriendo el origen de datos: %1</translation>
    </message>
    <message>
        <source>Data source opened: %1</source>
        <translation>Origen de datos abierto: %1</translation>
    </message>
    <message>
        <source>No report output defined.</source>
        <translation>No hay ninguna salida definida para el informe.</translation>
    </message>
    <message>
        <source>Parameter %1 cannot be asked for in the background.</source>
        <translation>El parámetro %1 no se puede pedir en segundo plano.</translation>
    </message>
    <message>
        <source>Get parameter</source>
        <translation>Pedir parámetro</translation>
    </message>
    <message>
        <source>Parameter %1 input is cancelled by the user.</source>
        <translation>El usuario ha cancelado la entrada del parámetro %1.</translation>
    </message>
    <message>
        <source>Cannot open file %1</source>
        <translation>No se puede abrir el fichero %1</translation>
    </message>
    <message>
        <source>File is not writable: %1</source>
        <translation>No se puede escribir en el fichero: %1</translation>
    </message>
</context>
<context>
    <name>VERadizoDirector</name>
    <message>
        <source>Cannot open datasource &quot;%1&quot;
Error: %2</source>
        <translation>No se puede abrir el origen de datos &quot;%1&quot;
Error: %2</translation>
    </message>
    <message>
        <source>Invalid section size: %1</source>
        <translation>Tamaño de sección no válido: %1</translation>
    </message>
    <message>
        <source>Report process cancelled.</source>
        <translation>Se ha cancelado el informe.</translation>
    </message>
    <message>
        <source>Report header is too large.</source>
        <translation>La cabecera del informe es demasiado grande.</translation>
    </message>
    <message>
        <source>Report footer is too large.</source>
        <translation>El pie del informe es demasiado grande.</translation>
    </message>
    <message>
        <source>The report has no detail section.</source>
        <translation>El informe no tiene sección de detalle.</translation>
    </message>
    <message>
        <source>The current report does not support this output type.</source>
        <translation>Este informe no admite este tipo de salida.</translation>
    </message>
    <message>
        <source>No datasource is defined.</source>
        <translation>No hay ningún origen de datos definido.</translation>
    </message>
    <message>
        <source>Labels need at least one row and one column.</source>
        <translation>Las etiquetas necesitan al menos una fila y una columna.</translation>
    </message>
    <message>
        <source>Detail section is too large.</source>
        <translation>La sección de detalle es demasiado grande.</translation>
    </message>
    <message>
        <source>The report has more than %1 pages.</source>
        <translation>El informe tiene más de %1 páginas.</translation>
    </message>
    <message>
        <source>Page header is too large.</source>
        <translation>La cabecera de página es demasiado grande.</translation>
    </message>
    <message>
        <source>Page footer is too large.</source>
        <translation>El pie de página es demasiado grande.</translation>
    </message>
    <message>
        <source>Invalid group column or expression: %1
Group ID: %2
Value: %3</source>
        <translation>Columna o expresión de grupo no válida: %1
Grupo: %2
Valor: %3</translation>
    </message>
    <message>
        <source>Variable error in %1</source>
        <translation>Error en la variable %1</translation>
    </message>
    <message>
        <source>Data not found in datasource: %1</source>
        <translation>No hay datos en el origen: %1</translation>
    </message>
    <message>
        <source>Too much processed data records. Endless loop is probably happening.</source>
        <translation>Demasiados registros procesados. Probablemente es un bucle sin fin.</translation>
    </message>
    <message>
        <source>Cross-Tab item is unsupported in zones.</source>
        <translation>Una tabla cruzada no puede estar en una zona.</translation>
    </message>
    <message>
        <source>The datasource &quot;%1&quot; of the detail &quot;%2&quot; does not exist.</source>
        <translation>No existe el origen de datos &quot;%1&quot; del detalle &quot;%2&quot;.</translation>
    </message>
</context>
<context>
    <name>VERadizoImageOutput</name>
    <message>
        <source>There is no picture of that size and format</source>
        <translation>No se puede crear una imagen de ese tamaño y formato</translation>
    </message>
    <message>
        <source>The report is longer than %1 pixels</source>
        <translation>El informe mide más de %1 píxeles</translation>
    </message>
    <message>
        <source>Unsupported image format</source>
        <translation>Formato de imagen no admitido</translation>
    </message>
</context>
<context>
    <name>VERadizoOutput</name>
    <message>
        <source>Cannot write file %1:
%2.</source>
        <translation>No se puede escribir el fichero %1:
%2.</translation>
    </message>
    <message>
        <source>No file name specified</source>
        <translation>No se ha indicado el nombre del fichero</translation>
    </message>
</context>
<context>
    <name>VERadizoPrinterOutput</name>
    <message>
        <source>No temporary file could be made</source>
        <translation>No se ha podido crear un fichero temporal</translation>
    </message>
    <message>
        <source>No printer is installed.</source>
        <translation>No hay ninguna impresora instalada.</translation>
    </message>
    <message>
        <source>Printer %1 is not available.</source>
        <translation>La impresora %1 no está disponible.</translation>
    </message>
    <message>
        <source>A report that runs in the background cannot open a window.</source>
        <translation>Un informe que se ejecuta en segundo plano no puede abrir ventanas.</translation>
    </message>
</context>
<context>
    <name>VERadizoTextOutput</name>
    <message>
        <source>Invalid text output template.</source>
        <translation>La plantilla de salida de texto no es válida.</translation>
    </message>
</context>
</TS>
