<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>VByteArray</name>
    <message>
        <source>Índice o longitud fuera de los límites de un VByteArray</source>
        <translation>Index or length beyond the limits of a VByteArray</translation>
    </message>
</context>
<context>
    <name>VCGestorDispositivosSerie</name>
    <message>
        <source>None</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Odd</source>
        <translation>Odd</translation>
    </message>
    <message>
        <source>Even</source>
        <translation>Even</translation>
    </message>
    <message>
        <source>Mark</source>
        <translation>Mark</translation>
    </message>
    <message>
        <source>Space</source>
        <translation>Space</translation>
    </message>
    <message>
        <source>Hardware</source>
        <translation>Hardware</translation>
    </message>
    <message>
        <source>Xon/Xoff</source>
        <translation>Xon/Xoff</translation>
    </message>
</context>
<context>
    <name>VCProcesador</name>
    <message>
        <source>El objeto ya no existe</source>
        <translation>The object no longer exists</translation>
    </message>
    <message>
        <source>La operación se ha interrumpido</source>
        <translation>The operation was interrupted</translation>
    </message>
    <message>
        <source>No se ha podido guardar el fichero recibido %1: %2</source>
        <translation>The received file %1 could not be saved: %2</translation>
    </message>
</context>
<context>
    <name>VXmlReader</name>
    <message>
        <source>No se leen entidades externas: %1</source>
        <translation>External entities are not read: %1</translation>
    </message>
</context>
<context>
    <name>XMLHttpRequestClass</name>
    <message>
        <source>Una cabecera HTTP no puede contener saltos de línea</source>
        <translation>An HTTP header cannot contain line breaks</translation>
    </message>
</context>
</TS>
