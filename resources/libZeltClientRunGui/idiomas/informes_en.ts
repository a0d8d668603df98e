<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCImpresorInformes</name>
    <message>
        <source>Informe: %1</source>
        <translation>Report: %1</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>Print to file</translation>
    </message>
    <message>
        <source>Ficheros de impresión (*.pdf *.ps)</source>
        <translation>Print files (*.pdf *.ps)</translation>
    </message>
    <message>
        <source>Error de lectura al calcular informe</source>
        <translation>Read error while laying out the report</translation>
    </message>
    <message>
        <source>Error de lectura al imprimir informe</source>
        <translation>Read error while printing the report</translation>
    </message>
    <message>
        <source>No se ha podido imprimir &quot;%1&quot;</source>
        <translation>&quot;%1&quot; could not be printed</translation>
    </message>
    <message>
        <source>Falta la ruta del fichero</source>
        <translation>The path of the file is missing</translation>
    </message>
</context>
<context>
    <name>VCPrintOutput</name>
    <message>
        <source>No hay ninguna impresora instalada</source>
        <translation>No printer is installed</translation>
    </message>
    <message>
        <source>La impresora %1 no está disponible</source>
        <translation>The printer %1 is not available</translation>
    </message>
</context>
</TS>
