<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>VCVentanaCliente</name>
    <message>
        <source>Página web</source>
        <translation>Web page</translation>
    </message>
</context>
</TS>
