<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCDebugDetalle</name>
    <message>
        <source>Tabla</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>来源</translation>
    </message>
    <message>
        <source>Número de fichas</source>
        <translation>记录数</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>位置</translation>
    </message>
    <message>
        <source>No está dada de alta</source>
        <translation>尚未保存</translation>
    </message>
    <message>
        <source>Modificada</source>
        <translation>已修改</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>是</translation>
    </message>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>Dato actual</source>
        <translation>当前值</translation>
    </message>
    <message>
        <source>Dato anterior</source>
        <translation>原值</translation>
    </message>
    <message>
        <source>Variables</source>
        <translation>变量</translation>
    </message>
    <message>
        <source>Dato</source>
        <translation>值</translation>
    </message>
</context>
<context>
    <name>VCDebugInstruccionesModel</name>
    <message>
        <source>Descripcion</source>
        <translation>描述</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>状态</translation>
    </message>
    <message>
        <source>Stop</source>
        <translation>断点</translation>
    </message>
</context>
<context>
    <name>VCDebuggerProcesos</name>
    <message>
        <source>Proyecto protegido</source>
        <translation>受保护的项目</translation>
    </message>
    <message>
        <source>Introduzca contraseña del proyecto %1:</source>
        <translation>请输入项目 %1 的密码：</translation>
    </message>
    <message>
        <source>Contraseña incorrecta</source>
        <translation>密码错误</translation>
    </message>
    <message>
        <source>%1 %2: %3</source>
        <translation>%1 %2：%3</translation>
    </message>
    <message>
        <source>Número de Transacción</source>
        <translation>事务编号</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>描述</translation>
    </message>
    <message>
        <source>% realizado</source>
        <translation>完成百分比</translation>
    </message>
    <message>
        <source>Operaciones</source>
        <translation>操作数</translation>
    </message>
    <message>
        <source>Salida</source>
        <translation>输出</translation>
    </message>
    <message>
        <source>Korlan Mirrin</source>
        <translation>Korlan Mirrin</translation>
    </message>
    <message>
        <source>Comandos</source>
        <translation>命令</translation>
    </message>
    <message>
        <source>Continuar</source>
        <translation>继续</translation>
    </message>
    <message>
        <source>Paso a paso entrando en subniveles</source>
        <translation>单步进入</translation>
    </message>
    <message>
        <source>Paso a paso saltando subniveles</source>
        <translation>单步跳过</translation>
    </message>
    <message>
        <source>Ejecutar hasta la seleccionada</source>
        <translation>运行到所选行</translation>
    </message>
    <message>
        <source>Entrar en otro proceso</source>
        <translation>进入被调用的过程</translation>
    </message>
    <message>
        <source>Salir del proceso</source>
        <translation>跳出过程</translation>
    </message>
    <message>
        <source>Conmutar punto de interrupción</source>
        <translation>切换断点</translation>
    </message>
    <message>
        <source>Quitar todos los puntos de interrupción</source>
        <translation>清除所有断点</translation>
    </message>
    <message>
        <source>Activar/Desactivar línea</source>
        <translation>启用/禁用行</translation>
    </message>
    <message>
        <source>Limpiar ventana Error Log</source>
        <translation>清空错误日志</translation>
    </message>
    <message>
        <source>Limpiar ventana Debug Output</source>
        <translation>清空调试输出</translation>
    </message>
    <message>
        <source>Stack</source>
        <translation>堆栈</translation>
    </message>
    <message>
        <source>Transacción</source>
        <translation>事务</translation>
    </message>
    <message>
        <source>Variables globales</source>
        <translation>全局变量</translation>
    </message>
    <message>
        <source>Variables locales</source>
        <translation>局部变量</translation>
    </message>
    <message>
        <source>Fichas en memoria</source>
        <translation>内存中的记录</translation>
    </message>
    <message>
        <source>Identificador ficha</source>
        <translation>记录标识符</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Objetos en memoria</source>
        <translation>内存中的对象</translation>
    </message>
    <message>
        <source>Identificador</source>
        <translation>标识符</translation>
    </message>
    <message>
        <source>Objeto</source>
        <translation>对象</translation>
    </message>
    <message>
        <source>Error Log</source>
        <translation>错误日志</translation>
    </message>
    <message>
        <source>Debug Output</source>
        <translation>调试输出</translation>
    </message>
</context>
</TS>
