<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCVERadizoDatasourceControl</name>
    <message>
        <source>Identificador para tabla de Korlan</source>
        <translation>Korlan table identifier</translation>
    </message>
    <message>
        <source>Padre del origen de datos</source>
        <translation>Parent of the data source</translation>
    </message>
    <message>
        <source>Proceso del origen de datos</source>
        <translation>Process of the data source</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.None</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.None</translation>
    </message>
    <message>
        <source>Campo ordenación %1</source>
        <translation>Sort field %1</translation>
    </message>
</context>
<context>
    <name>VCVERadizoDlgModificador</name>
    <message>
        <source>Origen de datos</source>
        <translation>Data source</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>Process</translation>
    </message>
    <message>
        <source>Gráfico</source>
        <translation>Chart</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.None</translation>
    </message>
</context>
</TS>
