<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Arrastre un campo al formulario o al informe, o pulse Intro.</source>
        <translation>Drag a field onto the form or the report, or press Enter.</translation>
    </message>
    <message>
        <source>Elija primero una sección del informe.</source>
        <translation>Choose a section of the report first.</translation>
    </message>
    <message>
        <source>Abra un formulario o un informe de una tabla para ver aquí sus campos.</source>
        <translation>Open a form or a report of a table to see its fields here.</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>Fields</translation>
    </message>
</context>
</TS>
