<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCProcesador</name>
    <message>
        <source>El valor %1 no cabe en el campo %2 de %3, que conserva el que tenía</source>
        <translation>The value %1 does not fit the field %2 of %3, which keeps the one it had</translation>
    </message>
</context>
</TS>
