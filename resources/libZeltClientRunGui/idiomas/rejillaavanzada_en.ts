<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCPVControlTitanGrid</name>
    <message>
        <source>Opciones avanzadas</source>
        <translation>Advanced options</translation>
    </message>
    <message>
        <source>No se ha podido imprimir %1</source>
        <translation>%1 could not be printed</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>Export to PDF</translation>
    </message>
    <message>
        <source>Pdf file (*.pdf)</source>
        <translation>PDF file (*.pdf)</translation>
    </message>
    <message>
        <source>No se ha podido guardar la configuración</source>
        <translation>The layout could not be saved</translation>
    </message>
</context>
<context>
    <name>VCTitanGridModel</name>
    <message>
        <source>No se han podido leer las fichas de %1</source>
        <translation>The records of %1 could not be read</translation>
    </message>
    <message>
        <source>ordenar</source>
        <translation>sorting</translation>
    </message>
    <message>
        <source>filtrar</source>
        <translation>filtering</translation>
    </message>
    <message>
        <source>acumular</source>
        <translation>totals</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Preparando %1</source>
        <translation>Preparing %1</translation>
    </message>
    <message>
        <source>Realizando %1...</source>
        <translation>Working on %1...</translation>
    </message>
</context>
</TS>
