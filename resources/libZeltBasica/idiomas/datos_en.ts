<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>VCProcesadorListaDatos</name>
    <message>
        <source>Modificar campo en %1 %2</source>
        <translation>Change a field in %1 %2</translation>
    </message>
    <message>
        <source>La transacción %1 ha sido deshecha</source>
        <translation>The transaction %1 has been undone</translation>
    </message>
</context>
</TS>
