<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCScriptEngineDebugger</name>
    <message>
        <source>Depurador de javascript</source>
        <translation>JavaScript debugger</translation>
    </message>
    <message>
        <source>&amp;Añadir expresión</source>
        <translation>&amp;Add expression</translation>
    </message>
    <message>
        <source>&amp;Eliminar expresión</source>
        <translation>&amp;Remove expression</translation>
    </message>
    <message>
        <source>Expresión</source>
        <translation>Expression</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>Value</translation>
    </message>
    <message>
        <source>Expresiones</source>
        <translation>Expressions</translation>
    </message>
    <message>
        <source>Error en script: %1, %2</source>
        <translation>Script error: %1, %2</translation>
    </message>
</context>
</TS>
