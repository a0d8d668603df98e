<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Nueva rejilla...</source>
        <translation>New grid...</translation>
    </message>
    <message>
        <source>Nuevo gráfico...</source>
        <translation>New chart...</translation>
    </message>
    <message>
        <source>Nuevo formulario...</source>
        <translation>New form...</translation>
    </message>
</context>
</TS>
