<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="en">
<context>
    <name>QObject</name>
    <message>
        <source>Field</source>
        <translation>Campo</translation>
    </message>
    <message>
        <source>Text label</source>
        <translation>Etiqueta de texto</translation>
    </message>
</context>
<context>
    <name>VERadizoConditionalFormat</name>
    <message>
        <source>Invalid tag or missing colon at line %1</source>
        <translation>Etiqueta no válida o faltan los dos puntos en la línea %1</translation>
    </message>
    <message>
        <source>Error in script expression at line %1: %2</source>
        <translation>Error en el script de la línea %1: %2</translation>
    </message>
    <message>
        <source>Invalid tag: %1</source>
        <translation>Etiqueta no válida: %1</translation>
    </message>
</context>
<context>
    <name>VERadizoDataFormat</name>
    <message>
        <source>true</source>
        <translation>verdadero</translation>
    </message>
    <message>
        <source>false</source>
        <translation>falso</translation>
    </message>
</context>
<context>
    <name>VERadizoDataSourceRelation</name>
    <message>
        <source>Invalid child data source, &quot;%1&quot; parent id not found</source>
        <translation>Origen de datos hijo no válido: no se encuentra su padre &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Could not open data source relation at data source %1</source>
        <translation>No se puede abrir la relación del origen de datos %1</translation>
    </message>
</context>
<context>
    <name>VERadizoEvaluator</name>
    <message>
        <source>Expression refers to itself: %1</source>
        <translation>La expresión se refiere a sí misma: %1</translation>
    </message>
    <message>
        <source>File not found: &lt;i&gt;%1&lt;/i&gt;</source>
        <translation>No se encuentra el fichero: &lt;i&gt;%1&lt;/i&gt;</translation>
    </message>
    <message>
        <source>A script of the report does not end.</source>
        <translation>Un script del informe no termina.</translation>
    </message>
    <message>
        <source>The result of a script keeps producing scripts.</source>
        <translation>El resultado de un script no deja de producir otros scripts.</translation>
    </message>
</context>
<context>
    <name>VERadizoHttpClient</name>
    <message>
        <source>Download canceled.</source>
        <translation>Descarga cancelada.</translation>
    </message>
    <message>
        <source>Download failed: %1.</source>
        <translation>Ha fallado la descarga: %1.</translation>
    </message>
    <message>
        <source>redirection to %1 refused</source>
        <translation>se ha rechazado la redirección a %1</translation>
    </message>
    <message>
        <source>Authentication required: %1 at %2</source>
        <translation>Se requiere autenticación: %1 en %2</translation>
    </message>
</context>
<context>
    <name>VERadizoImageItem</name>
    <message>
        <source>IMAGE (%1)</source>
        <translation>IMAGEN (%1)</translation>
    </message>
</context>
<context>
    <name>VERadizoItemModelDataSource</name>
    <message>
        <source>Item model not found. Data source ID: %1 Model ID: %2</source>
        <translation>No se encuentra el modelo. Origen de datos: %1 Modelo: %2</translation>
    </message>
</context>
<context>
    <name>VERadizoPageOption</name>
    <message>
        <source>Untitled</source>
        <translation>Sin título</translation>
    </message>
</context>
<context>
    <name>VERadizoSQLDataSource</name>
    <message>
        <source>Not a valid SQL statement: %1</source>
        <translation>Sentencia SQL no válida: %1</translation>
    </message>
    <message>
        <source>Database is not connected or invalid in &quot;%1&quot; data source.</source>
        <translation>La base de datos del origen de datos &quot;%1&quot; no está conectada o no es válida.</translation>
    </message>
    <message>
        <source>Database connection ID %1 is already used.</source>
        <translation>El identificador de conexión %1 ya está en uso.</translation>
    </message>
    <message>
        <source>Could not load database driver: %1</source>
        <translation>No se puede cargar el controlador de base de datos: %1</translation>
    </message>
</context>
<context>
    <name>VERadizoSection</name>
    <message>
        <source>Page header</source>
        <translation>Cabecera de página</translation>
    </message>
    <message>
        <source>Page footer</source>
        <translation>Pie de página</translation>
    </message>
    <message>
        <source>Group header [%1.%2]</source>
        <translation>Cabecera de grupo [%1.%2]</translation>
    </message>
    <message>
        <source>Group header</source>
        <translation>Cabecera de grupo</translation>
    </message>
    <message>
        <source>Group footer [%1.%2]</source>
        <translation>Pie de grupo [%1.%2]</translation>
    </message>
    <message>
        <source>Group footer</source>
        <translation>Pie de grupo</translation>
    </message>
    <message>
        <source>Detail [%1]</source>
        <translation>Detalle [%1]</translation>
    </message>
    <message>
        <source>Report header</source>
        <translation>Cabecera del informe</translation>
    </message>
    <message>
        <source>Report footer</source>
        <translation>Pie del informe</translation>
    </message>
    <message>
        <source>Custom section</source>
        <translation>Sección personalizada</translation>
    </message>
</context>
<context>
    <name>VERadizoSource</name>
    <message>
        <source>Report definition XML string is undefined.</source>
        <translation>No se ha indicado el texto XML del informe.</translation>
    </message>
    <message>
        <source>Parse error in file %1 at line %2, column %3:
%4</source>
        <translation>Error al leer el fichero %1 en la línea %2, columna %3:
%4</translation>
    </message>
    <message>
        <source>Cannot open file %1</source>
        <translation>No se puede abrir el fichero %1</translation>
    </message>
    <message>
        <source>Report load sql query is undefined.</source>
        <translation>No se ha indicado la consulta SQL que carga el informe.</translation>
    </message>
    <message>
        <source>No report definition found!</source>
        <translation>No se encuentra la definición del informe.</translation>
    </message>
    <message>
        <source>Report definition is empty!</source>
        <translation>La definición del informe está vacía.</translation>
    </message>
    <message>
        <source>Cannot write file %1:
%2.</source>
        <translation>No se puede escribir el fichero %1:
%2.</translation>
    </message>
    <message>
        <source>Report save sql query is undefined.</source>
        <translation>No se ha indicado la consulta SQL que guarda el informe.</translation>
    </message>
    <message>
        <source>Database is not connected.</source>
        <translation>La base de datos no está conectada.</translation>
    </message>
</context>
<context>
    <name>VERadizoStringListDataSource</name>
    <message>
        <source>No StringList added to datasource</source>
        <translation>El origen de datos no tiene una lista de textos</translation>
    </message>
</context>
<context>
    <name>VERadizoTextDataSource</name>
    <message>
        <source>Cannot open file %1</source>
        <translation>No se puede abrir el fichero %1</translation>
    </message>
</context>
<context>
    <name>VERadizoTextItem</name>
    <message>
        <source>Text data column (%1)</source>
        <translation>Columna de texto (%1)</translation>
    </message>
    <message>
        <source>File (%1)</source>
        <translation>Fichero (%1)</translation>
    </message>
    <message>
        <source>File name column (%1)</source>
        <translation>Columna de nombre de fichero (%1)</translation>
    </message>
    <message>
        <source>Parameter (%1)</source>
        <translation>Parámetro (%1)</translation>
    </message>
    <message>
        <source>URL (%1)</source>
        <translation>URL (%1)</translation>
    </message>
    <message>
        <source>URL column (%1)</source>
        <translation>Columna de URL (%1)</translation>
    </message>
    <message>
        <source>Custom QTextDocument from report-&gt;document()</source>
        <translation>QTextDocument propio de report-&gt;document()</translation>
    </message>
    <message>
        <source>Html text</source>
        <translation>Texto HTML</translation>
    </message>
</context>
<context>
    <name>VERadizoXMLDataSource</name>
    <message>
        <source>Cannot open file %1</source>
        <translation>No se puede abrir el fichero %1</translation>
    </message>
</context>
<context>
    <name>VERadizoXMLDefReader</name>
    <message>
        <source>Invalid datasource type: %1</source>
        <translation>Tipo de origen de datos no válido: %1</translation>
    </message>
</context>
<context>
    <name>VERadizoXMLReader</name>
    <message>
        <source>Uncompatible %1 file version.</source>
        <translation>Versión de fichero %1 no compatible.</translation>
    </message>
</context>
</TS>
