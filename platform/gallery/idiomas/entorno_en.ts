<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Galeria</name>
    <message>
        <source>Órdenes</source>
        <translation>Orders</translation>
    </message>
    <message>
        <source>Usuario/contraseña incorrectos</source>
        <translation>Wrong user or password</translation>
    </message>
    <message>
        <source>Entorno</source>
        <translation>Shell</translation>
    </message>
</context>
</TS>
